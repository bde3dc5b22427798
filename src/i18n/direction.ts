const RIGHT_TO_LEFT_LANGUAGES = ['ar', 'he-IL'];
const RIGHT_TO_LEFT = /[\u0591-\u07FF\uFB1D-\uFDFD\uFE70-\uFEFC]/;
const RIGHT_TO_LEFT_MARK = '\u200F';

/** Systems lay a text out by its first letter: an Arabic one that begins with a Latin name needs a mark to read right to left. */
export function inReadingDirection(text: string, tag: string): string {
  if (!RIGHT_TO_LEFT_LANGUAGES.includes(tag)) return text;
  const [firstLetter] = text.match(/\p{L}/u) ?? [];
  const isMisread = firstLetter && !RIGHT_TO_LEFT.test(firstLetter) && RIGHT_TO_LEFT.test(text);
  return isMisread ? RIGHT_TO_LEFT_MARK + text : text;
}
