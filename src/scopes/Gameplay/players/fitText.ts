import { getTextWidth, READABLE_SIZE } from '@/components/text/textWidth';
import { TYPOGRAPHY } from '@/customization/theme';

interface Box {
  width: number;
  height: number;
}

const MIN_FONT_SIZE = 6;
const BLANK = getTextWidth(' ');
/** The scripts with small letters part their words by blanks. In others a long run may be a whole sentence. */
const IS_WORD = /\p{Ll}/u;

/** The lines that a text takes where a line is so many font sizes wide, and whether a word is broken for it. */
function wrap(text: string, lineWidth: number) {
  let lines = 1;
  let used = 0;
  let breaksWord = false;
  for (const word of text.trim().split(/\s+/)) {
    const width = getTextWidth(word);
    breaksWord ||= width > lineWidth && IS_WORD.test(word);
    if (used > 0 && used + width > lineWidth) [lines, used] = [lines + 1, 0];
    lines += Math.max(0, Math.ceil(width / lineWidth) - 1);
    used += (width % lineWidth) + BLANK;
  }
  return { lines, breaksWord };
}

type CardTypo = 'H3_STRONG' | 'BODY1_STRONG' | 'BODY2_STRONG' | 'BODY3_STRONG';

function tryFontSize(fontSize: number, text: string, typo: CardTypo, box: Box) {
  const own = TYPOGRAPHY[typo];
  const lineHeight = Math.round((own.lineHeight * fontSize) / own.fontSize);
  const numberOfLines = Math.max(1, Math.floor(box.height / lineHeight));
  const { lines, breaksWord } = wrap(text, box.width / fontSize);
  return { fontSize, lineHeight, numberOfLines, fits: lines <= numberOfLines, breaksWord };
}

/** Whether a text needs neither a smaller size nor a broken word. */
export function fitsAsItIs(text: string, typo: CardTypo, box: Box) {
  const { fits, breaksWord } = tryFontSize(TYPOGRAPHY[typo].fontSize, text, typo, box);
  return fits && !breaksWord;
}

/**
 * The properties of a `UText` that keep a text within a box that cannot scroll, as on a card: the typography's own
 * size where it fits, else a smaller one. A long word breaks before it gets too small to read; only a text that would be
 * cut off falls under that size. Estimated, so that nothing jumps after a measurement.
 */
export function fitText(text: string, typo: CardTypo, box: Box) {
  /** The largest that cuts nothing off, though it may break a word. */
  let whole: ReturnType<typeof tryFontSize> | undefined;
  for (let step: number = TYPOGRAPHY[typo].fontSize; ; step -= 1) {
    const size = tryFontSize(step, text, typo, box);
    if (size.fits) whole ??= size;
    const fitsWell = size.fits && !size.breaksWord;
    if (fitsWell || step <= (whole ? READABLE_SIZE : MIN_FONT_SIZE)) {
      const { fontSize, lineHeight, numberOfLines } = fitsWell ? size : (whole ?? size);
      return { typo, numberOfLines, style: { fontSize, lineHeight } };
    }
  }
}

/** The same for a box that grows or scrolls, where only a long word asks for a smaller size. */
export function fitWords(text: string, typo: CardTypo, width: number) {
  const { style } = fitText(text, typo, { width, height: Infinity });
  return { typo, style };
}
