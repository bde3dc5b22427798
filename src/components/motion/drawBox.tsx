import type { ReactNode } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ViewStyles } from '@/types/styles';
import { isStill } from './isStill';

/**
 * The box of a text or a picture whose caller may animate it, and mostly doesn't. Called as a function, not rendered.
 */
export const drawBox = (style: ViewStyles, children?: ReactNode) =>
  isStill<StyleProp<ViewStyle>>(style) ? (
    <View style={style}>{children}</View>
  ) : (
    <Animated.View style={style}>{children}</Animated.View>
  );
