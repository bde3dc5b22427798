import { SButton } from '@/components/buttons/SButton';
import { SHeading } from '@/components/text/SHeading';
import type { Color } from '@/customization/Color';
import { t } from '@/i18n';

interface SkipContentProps {
  message: string;
  color: Color;
  onSkip?: () => unknown;
}

/** The way on from a content that cannot be shown: it has no clock, and the back button is off. */
export const SkipContent = ({ message, color, onSkip }: SkipContentProps) => (
  <>
    <SHeading content={message} color={color} />
    <SButton
      content={t('common:continue')}
      color={color}
      secondaryColor={color.getContrastColor()}
      onPress={onSkip}
    />
  </>
);
