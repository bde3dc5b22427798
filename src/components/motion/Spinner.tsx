import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Color } from '@/customization/Color';
import { LoopView } from './LoopView';
import { useFading } from './useFading';

interface SpinnerProps {
  size: number;
  color: Color;
  style?: StyleProp<ViewStyle>;
}

const DOTS = Array.from({ length: 12 }, (_, index) => index / 12);

/** A circle of dots that light up one after the other. */
export function Spinner({ size, color, style }: SpinnerProps) {
  const fade = useFading();
  const diameter = Math.round(size * 0.16);
  const radius = (size - diameter) / 2;
  const dot = {
    position: 'absolute',
    left: radius,
    top: radius,
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: color.hexString(),
  } as const;

  return (
    <View style={[{ width: size, height: size }, style]}>
      {DOTS.map(turn => {
        const translateX = radius * Math.sin(2 * Math.PI * turn);
        const translateY = -radius * Math.cos(2 * Math.PI * turn);
        const transform = [{ translateX }, { translateY }];
        return <LoopView key={turn} style={[dot, { transform }, fade(turn)]} />;
      })}
    </View>
  );
}
