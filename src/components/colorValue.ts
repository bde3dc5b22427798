import type { Animated } from 'react-native';
import { Color } from '@/customization/Color';

/** What texts and icons take as their colour: an animated one is followed without a new drawing. */
export type ColorLike = Color | string | Animated.Interpolation<string>;

/** A colour as the value of a style. */
export const colorValue = (color: ColorLike) => (color instanceof Color ? color.hexString() : color);
