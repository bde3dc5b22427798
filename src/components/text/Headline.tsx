import type { StyleProp, TextStyle } from 'react-native';
import { useWindowWidth } from '@/hooks/useWindowWidth';
import { fitFont } from './FittedText';
import { UText, type UTextProps } from './UText';

export interface HeadlineProps extends Omit<UTextProps, 'children' | 'style'> {
  /** A server may send an activity without a name. */
  children: string | null | undefined;
  /** How much of the window's width is not the headline's. */
  margins: number;
  style?: StyleProp<TextStyle>;
}

/** Thai, Chinese and Japanese have no blanks, and wrap without them. */
const BREAKS = /[\s\u0E00-\u0E7F\u2E80-\uFFEF-]/;

/** Below this size a word is broken all the same. */
const SMALLEST = 12;

const LINE_HEIGHT = 1.3;

/** Large type over several lines. It gets smaller where a word would be broken in two. */
export function Headline({ children, margins, typo = 'H2', style, ...text }: HeadlineProps) {
  const words = children?.split(BREAKS) ?? [];
  const longest = words.reduce((best, word) => (word.length > best.length ? word : best), '');
  const fitted = fitFont(longest, useWindowWidth() - margins, typo);
  const fontSize = fitted && Math.max(fitted.fontSize, SMALLEST);
  return (
    <UText
      {...text}
      typo={typo}
      style={[style, fontSize !== null && { fontSize, lineHeight: Math.round(LINE_HEIGHT * fontSize) }]}
    >
      {children}
    </UText>
  );
}
