import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Progress } from './clock';

export interface ClockBarProps {
  progress: Progress;
  /** A bar that fills comes in from the left; one that empties leaves to the right. Its parent clips it. */
  motion: 'fills' | 'empties';
  /** Turned upright: left is the bottom. */
  isUpright?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far the bar is moved to the right at a value of the clock, in per cent of its width. */
export const shiftAt = (value: number, motion: ClockBarProps['motion']) =>
  motion === 'fills' ? value - 100 : value;
