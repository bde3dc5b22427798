import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';
import { ignoreClick } from '@/utils/ignoreClick';

interface HorizontalDrag {
  /** Whether a drag is wanted at all. */
  isWanted?: (event: GestureResponderEvent) => boolean;
  /** The way since the touch began, negative to the left. */
  onMove: (distance: number) => void;
  /** Also when the system takes the drag away. */
  onEnd: (distance: number) => void;
}

/** Below it a touch is a press, or scrolls the page. */
const MIN_DISTANCE = 10;

/** For a list, which a finger scrolls by itself. */
export const isMouseDrag = ({ nativeEvent }: GestureResponderEvent) =>
  'type' in nativeEvent && nativeEvent.type === 'mousemove';

/** Handlers for a view that is dragged sideways. It never takes a press, and never hands over a drag. */
export function useHorizontalDrag(drag: HorizontalDrag) {
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  const [responder] = useState(() => {
    // The responder counts anew from where it is granted.
    let wayBeforeGrant = 0;
    return PanResponder.create({
      onMoveShouldSetPanResponder(event, { dx }) {
        wayBeforeGrant = dx;
        return Math.abs(dx) > MIN_DISTANCE && (latest.current.isWanted?.(event) ?? true);
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => latest.current.onMove(wayBeforeGrant + dx),
      onPanResponderRelease(_, { dx }) {
        ignoreClick();
        latest.current.onEnd(wayBeforeGrant + dx);
      },
      onPanResponderTerminate: (_, { dx }) => latest.current.onEnd(wayBeforeGrant + dx),
    });
  });
  return responder.panHandlers;
}
