import { useEffect, useEffectEvent, useState } from 'react';
import { Easing } from 'react-native';

interface CountUp {
  /** Switched off, the count stays where it is. */
  isCounting: boolean;
  from: number;
  /** Another end begins the count again. */
  to: number;
  duration: number;
  easing?: (time: number) => number;
  onComplete?: () => void;
}

/** The whole number at which a count stands. Its component is drawn again for each new number, not for each frame. */
export function useCountUp({ isCounting, from, to, duration, easing = Easing.linear, onComplete }: CountUp) {
  const [counted, setCounted] = useState<{ to: number; value: number }>();

  /** Tells whether the count goes on. */
  const show = useEffectEvent((elapsed: number) => {
    const isOver = elapsed >= duration;
    const value = isOver ? to : Math.round(from + (to - from) * easing(elapsed / duration));
    if (counted?.to !== to || counted.value !== value) setCounted({ to, value });
    if (isOver) onComplete?.();
    return !isOver;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another end is another count.
  useEffect(() => {
    if (!isCounting) return;
    const start = Date.now();
    let frame = requestAnimationFrame(function count() {
      if (show(Date.now() - start)) frame = requestAnimationFrame(count);
    });
    return () => cancelAnimationFrame(frame);
  }, [isCounting, to]);

  return counted?.to === to ? counted.value : from;
}
