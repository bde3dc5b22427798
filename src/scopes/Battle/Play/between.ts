import type { Animated } from 'react-native';

/** Goes from `from` to `to` while a value goes from 0 to 1, and beyond with a curve that overshoots. */
export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** The style of something that pops in with a value from 0 to 1. */
export const popIn = (value: Animated.Value) => ({
  opacity: value,
  transform: [{ scale: between(value, 0.7, 1) }],
});
