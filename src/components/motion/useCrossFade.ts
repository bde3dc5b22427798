import { useEffect } from 'react';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { timing } from './animations';

const FADE_IN = 350;
const FADE_OUT = 300;

/** The styles of two `LoopView`s: the second lies over the first, and fades in when it is shown and out again. */
export function useCrossFade(isShown: boolean) {
  const toValue = isShown ? 1 : 0;
  const opacity = useAnimatedValue(toValue);
  useEffect(() => {
    timing(opacity, toValue, { duration: isShown ? FADE_IN : FADE_OUT }).start();
  }, [isShown, toValue, opacity]);

  // What is covered goes, or both would be read aloud.
  const under = opacity.interpolate({ inputRange: [0, 0.9, 1], outputRange: [1, 1, 0] });
  return [{ opacity: under }, { opacity }] as const;
}
