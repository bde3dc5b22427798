import type { Animated } from 'react-native';
import { followWithin } from '@/components/motion/animations';

/** Rises from a screen below, and is in its place once the apparition has reached the threshold. */
export const flyIn = (apparition: Animated.Value, threshold: number, screenHeight: number) => ({
  translateY: followWithin(apparition, [0, threshold], [screenHeight, 0]),
});
