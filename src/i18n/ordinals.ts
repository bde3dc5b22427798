const english = (value: number) => {
  const isTeen = Math.floor(value / 10) % 10 === 1;
  return (isTeen ? undefined : ['th', 'st', 'nd', 'rd'][value % 10]) ?? 'th';
};

const spanish = (value: number) =>
  ['mo', 'er', 'do', 'er', 'to', 'to', 'to', 'mo', 'vo', 'no'][value % 10] ?? '';

const dutch = (value: number) => {
  const rest = value % 100;
  return (value !== 0 && rest <= 1) || rest === 8 || rest >= 20 ? 'ste' : 'de';
};

/** The ending follows the sound of the last word that is spoken: the last digit that is not 0, or its power of ten. */
const turkish = (value: number) => {
  const ones = ['', 'inci', 'nci', 'üncü', 'üncü', 'inci', 'ncı', 'nci', 'inci', 'uncu'];
  const tens = ['', 'uncu', 'nci', 'uncu', 'ıncı', 'nci', 'ıncı', 'inci', 'inci', 'ıncı'];
  const power = value === 0 ? 'ıncı' : value % 1000 === 0 ? 'inci' : 'üncü';
  return `'${ones[value % 10] || tens[Math.floor(value / 10) % 10] || power}`;
};

/** What follows a number that names a position; a point where nothing else is said. */
const ENDINGS: Record<string, string | ((value: number) => string)> = {
  ar: '',
  en: english,
  es: spanish,
  fr: value => (value === 1 ? 'er' : 'ème'),
  he: '',
  it: 'º',
  lt: '',
  nb: '',
  nl: dutch,
  pt: 'º',
  sv: '',
  tr: turkish,
};

/** A position in a ranking, as the language of the tag writes it: "1st", "1er", "1.". */
export function formatOrdinal(value: number, tag: string): string {
  if (tag === 'zh-TW') return `第${value}`;
  const ending = ENDINGS[tag.slice(0, 2)] ?? '.';
  return `${value}${typeof ending === 'string' ? ending : ending(value)}`;
}
