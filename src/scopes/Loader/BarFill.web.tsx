import { View, type ViewStyle } from 'react-native';
import type { BarFillProps } from './barStep';

/** The browser moves the bar by itself, also while the start keeps the script busy. */
export function BarFill({ step: { percent, duration, curve }, color }: BarFillProps) {
  // The toolkit's types know only what a phone can do.
  const move = {
    transform: `translateX(${percent - 100}%)`,
    transitionProperty: 'transform',
    transitionDuration: `${duration}ms`,
    transitionTimingFunction: `cubic-bezier(${curve.join()})`,
  } as ViewStyle;
  return <View style={[{ flex: 1, backgroundColor: color }, move]} />;
}
