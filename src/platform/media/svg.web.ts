// @ts-expect-error The toolkit's types know only what a phone can do.
import { unstable_createElement as createElement } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** A browser has these elements itself, so that a drawing renders one component and not one for each shape. */
export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Rect = 'rect';
export const Stop = 'stop';

/** The toolkit turns its style into the browser's. */
export const Svg = (props: SvgProps) => createElement('svg', props);
