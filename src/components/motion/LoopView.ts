import { Animated } from 'react-native';

/** Takes the styles of `useLoop` and `useFading`. */
export const LoopView = Animated.View;
