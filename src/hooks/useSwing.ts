import { useEffect } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/utils/nativeDriver';
import { useAnimatedValue } from './useAnimatedValue';

/** A value that goes from 0 to 100 and back for as long as its component is there; `duration` is that of one way. */
export function useSwing(duration: number) {
  const value = useAnimatedValue(0);
  useEffect(() => {
    const go = (toValue: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });
    const loop = Animated.loop(Animated.sequence([go(100), go(0)]));
    loop.start();
    return () => loop.stop();
  }, [value, duration]);
  return value;
}
