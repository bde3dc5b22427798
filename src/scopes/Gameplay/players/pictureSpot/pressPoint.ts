import type { GestureResponderEvent } from 'react-native';
import type { Point } from './spotGeometry';

/** Where in a view without children it was pressed; nowhere for a press by a key or a screen reader. */
export function pressPoint({ nativeEvent }: GestureResponderEvent): Point | undefined {
  const { locationX: x, locationY: y } = nativeEvent;
  return Number.isFinite(x + y) ? { x, y } : undefined;
}
