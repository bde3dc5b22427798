import { useEffect } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import type { Loop, LoopStops } from './loop';

/** The styles of the things that an endless animation moves. */
export function useLoop(loop: Loop, things: LoopStops[]) {
  const progress = useAnimatedValue(0);
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(progress, { toValue: 1, ...loop, useNativeDriver: true }),
    );
    animation.start();
    return () => animation.stop();
  }, [loop, progress]);

  return things.map(({ at, scale, opacity }) => {
    const follow = (outputRange: number[]) =>
      progress.interpolate({ inputRange: at, outputRange, extrapolate: 'clamp' });
    return { transform: [{ scale: follow(scale) }], ...(opacity && { opacity: follow(opacity) }) };
  });
}
