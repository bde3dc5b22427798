import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { timing } from '../motion/animations';

const HELD = 0.05;

/** A row darkens while it is held: `opacity` is that of a dark layer, `handlers` go to the row's pressable. */
export function usePressShade(fade: Parameters<typeof timing>[2]) {
  const opacity = useAnimatedValue(0);
  return {
    opacity,
    handlers: {
      onPressIn: () => timing(opacity, HELD, fade).start(),
      onPressOut: () => timing(opacity, 0, fade).start(),
    },
  };
}
