import type { Animated } from 'react-native';
import { between } from '@/components/motion/animations';

/** The style of something that pops in with a value from 0 to 1. */
export const popIn = (value: Animated.Value) => ({
  opacity: value,
  transform: [{ scale: between(value, 0.7, 1) }],
});
