import { useContext, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTimeout } from '@/hooks/useTimeout';
import { BannerOutletContext } from '../banner/DialogBanner';
import { SPlayerExtractPanelHeader } from './SPlayerExtractPanelHeader';
import { useStarCount } from './useStarCount';

interface StarCounterAnimatedHeaderProps {
  /** Before the pill slides in. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
}

const TIME_SHOWN = 2250;

/**
 * Shows the stars that are new when it mounts, once. A message of the screen, which would cover it, is read first. To
 * be drawn after the screen's page, while that is in front.
 */
export function StarCounterAnimatedHeader({ delay = 250, style }: StarCounterAnimatedHeaderProps) {
  const count = useStarCount();
  const [isVisible, setIsVisible] = useState(count.isCounting);
  const isCovered = useContext(BannerOutletContext)?.hasMessage;
  useTimeout(() => setIsVisible(false), TIME_SHOWN + delay, isVisible && !isCovered);

  return isCovered ? null : (
    <SPlayerExtractPanelHeader {...count} show={isVisible} delay={delay} style={style} />
  );
}
