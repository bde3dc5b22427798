import type { Animated } from 'react-native';

/** Where an animated value stands now. The toolkit has this reader on every platform, but leaves it out of its types. */
export function currentValue(value: Animated.Value): number;
export function currentValue<T extends string | number>(value: Animated.Interpolation<T>): T;
export function currentValue(value: object) {
  return (value as { __getValue(): unknown }).__getValue();
}
