import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { formatOrdinal } from './ordinals';

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

/** The date library's name for a language of the catalogue: it knows some by region, most by language only. */
function dateLocaleFor(tag: string): string {
  const names = [tag.toLowerCase(), tag.slice(0, 2)];
  return names.find(name => name in dayjs.Ls) ?? 'en';
}

/** A campaign can lack its end: the text then has a gap, not the library's "Invalid Date". */
function formatDate(value: Date, format: string | undefined, tag: string): string {
  const date = dayjs(value);
  return date.isValid() ? date.locale(dateLocaleFor(tag)).format(format) : '';
}

/** Writes a value into a text: "{{date, DD/MM/YYYY}}", "{{value, ordinal}}". Anything else stays as it is. */
export function formatValue(value: unknown, format: string | undefined, tag: string): unknown {
  if (format === 'uppercase' && typeof value === 'string') return value.toUpperCase();
  if (value instanceof Date) return formatDate(value, format, tag);
  // Servers send some ranks as texts.
  const isRank = typeof value === 'number' || /^\d+$/.test(String(value));
  if (format === 'ordinal' && isRank) return formatOrdinal(Number(value), tag);
  return value;
}
