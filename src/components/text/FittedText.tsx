import { TYPOGRAPHY } from '@/customization/theme';
import { getTextWidth, READABLE_SIZE } from './textWidth';
import { UText, type UTextProps } from './UText';

interface FittedTextProps extends Omit<UTextProps, 'children' | 'numberOfLines'> {
  children: string | number;
  /** The room that the text has. */
  width: number;
  /** For a text that changes: the longest that it will be, so that its size stays the same. */
  longest?: string;
}

/** The smaller font that a text needs to stand on one line of this width, if it needs one. */
export function fitFont(text: string, width: number, typo: keyof typeof TYPOGRAPHY) {
  const fontSize = Math.max(Math.floor(width / getTextWidth(text)), READABLE_SIZE);
  return fontSize < TYPOGRAPHY[typo].fontSize ? { fontSize } : null;
}

/** A score, a rank or a count on one line, never cut: it gets smaller when it has more digits than room. */
export function FittedText({ children, width, longest, typo = 'BODY1', style, ...text }: FittedTextProps) {
  return (
    <UText {...text} typo={typo} style={[style, fitFont(longest ?? String(children), width, typo)]}>
      {children}
    </UText>
  );
}
