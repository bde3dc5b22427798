import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { ANIMATIONS } from '@/customization/animations';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { Message } from '@/store/infoMessages';
import { between, spring, timing, useScriptValue } from '../motion/animations';

const TIME_SHOWN = 4000;

interface BannerOptions {
  /** Whether it is left to the player to close the message. */
  stays?: boolean;
  onClosed?: () => unknown;
}

/** The banner's message, and how it comes and goes. */
export function useBanner({ stays = false, onClosed }: BannerOptions = {}) {
  const [info, setHeldInfo] = useState<Message | null>(null);
  const opacity = useScriptValue(0);
  const drop = useScriptValue(0);
  /** Runs while the banner is open. */
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopTimer = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
  }, []);
  useEffect(() => stopTimer, [stopTimer]);

  const end = useStableCallback(() => {
    setHeldInfo(null);
    onClosed?.();
  });

  const close = useCallback(() => {
    stopTimer();
    timing(opacity, 0, ANIMATIONS.ENTER_FAST_OUT).start(
      // Cut short by the next message, it must not take that one away.
      ({ finished }) => finished && end(),
    );
  }, [opacity, stopTimer, end]);

  /** A message replaces one that is still open, and has what is left of its time. */
  const setInfo = useCallback(
    (message?: Message | null) => {
      setHeldInfo(message ?? null);
      if (!message) {
        stopTimer();
        return;
      }
      if (timer.current) return;
      if (!stays) timer.current = setTimeout(close, TIME_SHOWN);
      opacity.setValue(0);
      drop.setValue(0);
      Animated.parallel([
        timing(opacity, 1, { duration: 100 }),
        spring(drop, 1, { bounciness: 9, speed: 40 }),
      ]).start();
    },
    [opacity, drop, close, stopTimer, stays],
  );

  const translateY = between(drop, -60, 0);
  return { info, setInfo, close, style: { opacity, transform: [{ translateY }] } };
}
