import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { UText } from '@/components/text/UText';
import { WHITE } from '@/customization/Color';
import { announce } from '@/platform/display/announce';
import type { TextStyles } from '@/types/styles';
import { LAST_SECONDS } from '../../clock/useSpokenEnd';

interface UOrderingCardsCountDownProps {
  /** Read once, at mount. */
  minutes: number;
  seconds: number;
  /** It runs from the moment at which this turns true. A pause drops the part of a second already run. */
  play: boolean;
  /** Told at each tick of the milliseconds that were shown before it. */
  onTimeElapsed?: (timeLeft: number) => void;
  onTimeout?: () => void;
  style?: TextStyles;
}

export function UOrderingCardsCountDown({
  minutes,
  seconds,
  play,
  onTimeElapsed,
  onTimeout,
  style,
}: UOrderingCardsCountDownProps) {
  const [shown, setShown] = useState(60 * minutes + seconds);
  const clock = useRef({ secondsLeft: shown, hasStood: false, hasTimedOut: false }).current;

  /** Gives whether it goes on. */
  const tick = useEffectEvent((secondsPassed: number) => {
    const before = Math.max(0, clock.secondsLeft - secondsPassed + 1);
    onTimeElapsed?.(1000 * before);
    clock.secondsLeft = Math.max(0, before - 1);
    setShown(clock.secondsLeft);
    if (LAST_SECONDS.includes(clock.secondsLeft)) announce(String(clock.secondsLeft));
    if (clock.secondsLeft === 0 && !clock.hasTimedOut) {
      clock.hasTimedOut = true;
      onTimeout?.();
    }
    return before > 0;
  });

  useEffect(() => {
    clock.hasStood ||= !play;
    if (!play || !clock.hasStood) return;
    // Counted from a start time: timers come late, and not at all while the app sleeps.
    const start = performance.now();
    let timer: ReturnType<typeof setTimeout>;
    function waitAfter(counted: number) {
      const onDue = () => {
        const passed = Math.max(counted + 1, Math.floor((performance.now() - start) / 1000));
        if (tick(passed - counted)) waitAfter(passed);
      };
      timer = setTimeout(onDue, start + 1000 * (counted + 1) - performance.now());
    }
    waitAfter(0);
    return () => clearTimeout(timer);
  }, [play, clock]);

  return (
    <UText typo="LABEL" color={WHITE} style={[styles.time, style]}>
      {`${Math.floor(shown / 60)}:${String(shown % 60).padStart(2, '0')}`}
    </UText>
  );
}

const styles = StyleSheet.create({ time: { fontSize: 18 } });
