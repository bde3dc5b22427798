import { fitFont } from '@/components/text/FittedText';
import { UText, type UTextProps } from '@/components/text/UText';
import { useWindowWidth } from '@/hooks/useWindowWidth';

interface HeadlineProps extends Omit<UTextProps, 'children' | 'style'> {
  /** A server may send an activity without a name. */
  children: string | null;
  /** How much of the window's width is not the headline's. */
  margins: number;
}

/** Thai, Chinese and Japanese have no blanks, and wrap without them. */
const BREAKS = /[\s\u0E00-\u0E7F\u2E80-\uFFEF-]/;

/** Large type over several lines. It gets smaller where a word would be broken in two. */
export function Headline({ children, margins, typo = 'H2', ...text }: HeadlineProps) {
  const words = children?.split(BREAKS) ?? [];
  const longest = words.reduce((best, word) => (word.length > best.length ? word : best), '');
  return (
    <UText {...text} typo={typo} style={fitFont(longest, useWindowWidth() - margins, typo)}>
      {children}
    </UText>
  );
}
