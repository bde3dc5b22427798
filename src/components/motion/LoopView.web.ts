/** The browser runs the loops by itself, so that no script of `Animated` is needed. */
export { View as LoopView } from 'react-native';
