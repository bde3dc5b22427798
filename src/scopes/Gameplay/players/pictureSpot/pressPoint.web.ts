import type { GestureResponderEvent } from 'react-native';
import type { Point } from './spotGeometry';

/** Remove when the browser toolkit reports where a press was made. A click that a key made has no count. */
export function pressPoint({ nativeEvent }: GestureResponderEvent): Point | undefined {
  const click: unknown = nativeEvent;
  return click instanceof MouseEvent && click.detail > 0 ? { x: click.offsetX, y: click.offsetY } : undefined;
}
