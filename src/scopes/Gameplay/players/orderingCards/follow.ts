import type { Animated } from 'react-native';

/** Maps a value linearly between stops; beyond them it goes on along the same line. */
export const follow = (value: Animated.Value, inputRange: number[], outputRange: number[]) =>
  value.interpolate({ inputRange, outputRange });

/** Stops at equal steps from 0 to `end`, one for each of the values. */
export const stopsFor = (values: number[], end: number) =>
  values.map((_, index) => (end * index) / (values.length - 1));
