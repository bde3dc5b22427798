import { useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/utils/nativeDriver';

/** One value must never run on both drivers, so the driver belongs to the value and not to its animations. */
const scriptValues = new WeakSet<Animated.Value>();

/** A value for sizes, places and colours, which the native driver cannot move. */
export function createScriptValue(initial: number) {
  const value = new Animated.Value(initial);
  scriptValues.add(value);
  return value;
}

/** `useAnimatedValue` for sizes, places and colours. */
export const useScriptValue = (initial: number) => useState(() => createScriptValue(initial))[0];

const driverOf = (value: Animated.Value) => ({ useNativeDriver: NATIVE_DRIVER && !scriptValues.has(value) });

type Options<Config> = Omit<Config, 'toValue' | 'useNativeDriver'>;

export const timing = (
  value: Animated.Value,
  toValue: number,
  options: Options<Animated.TimingAnimationConfig>,
) => Animated.timing(value, { ...options, toValue, ...driverOf(value) });

export const spring = (
  value: Animated.Value,
  toValue: number,
  options: Options<Animated.SpringAnimationConfig> = {},
) => Animated.spring(value, { ...options, toValue, ...driverOf(value) });

/** Goes from `from` to `to` while a value goes from 0 to 1, and beyond with a curve that overshoots. */
export const between = <Output extends number | string>(value: Animated.Value, from: Output, to: Output) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** Maps a value linearly between stops; beyond them it stays at its end values. */
export const followWithin = <Output extends number | string>(
  value: Animated.Value,
  inputRange: number[],
  outputRange: Output[],
) => value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
