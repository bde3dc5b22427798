/** A smaller text is read with effort. */
export const READABLE_SIZE = 11;

/** In font sizes, of the app's boldest face. */
function getSignWidth(sign: string) {
  if (/[\s.,:;'!|ijlI]/.test(sign)) return 0.35;
  if (/[frt/-]/.test(sign)) return 0.45;
  if (/[mwMW%жмшщюЖМШЩЮ\u2E80-\uFFEF]/.test(sign)) return 1.06;
  if (/\p{Lu}/u.test(sign)) return 0.75;
  return /\p{Ll}/u.test(sign) ? 0.66 : 0.7;
}

/** How many font sizes a text is wide. Estimated: a browser cannot fit a text by itself, and a measured one would jump. */
export const getTextWidth = (text: string) => [...text].reduce((sum, sign) => sum + getSignWidth(sign), 0);
