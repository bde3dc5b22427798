import { createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import { timing, useScriptValue } from '../motion/animations';

export const PRESSED_DURATION = 130;
/** The press value at rest, and while the button is held. */
export const STATE_FULL = 1;
export const STATE_NONE = 0;

/**
 * Whether the request of an earlier press is under way. The buttons below ask when they are pressed: when they
 * call back, a quick request is over and would be sent again.
 */
export const PendingRequest = createContext<RefObject<boolean>>({ current: false });

type Timer = ReturnType<typeof setTimeout>;

/**
 * The press of a pill button. It colours its fill, so that it can't run on the native driver, and calls
 * `onPress` when the fill is back, even if the button has gone by then.
 */
export function usePressValue(isIdle: boolean, onPress?: () => unknown) {
  const pressValue = useScriptValue(STATE_FULL);
  const release = useRef<Timer>(undefined);
  const call = useRef<Timer>(undefined);
  const isPending = useContext(PendingRequest);
  useEffect(() => () => clearTimeout(release.current), []);

  const run = (toValue: number) => timing(pressValue, toValue, { duration: PRESSED_DURATION }).start();
  const letGo = () => {
    release.current ??= setTimeout(run, PRESSED_DURATION, STATE_FULL);
  };

  return {
    pressValue,
    handlers: {
      onPressIn() {
        clearTimeout(release.current);
        release.current = undefined;
        if (isIdle) run(STATE_NONE);
      },
      onPressOut: letGo,
      onPress() {
        // A phone tells late that a short touch is over.
        letGo();
        if (!isIdle || !onPress || call.current || isPending.current) return;
        call.current = setTimeout(() => {
          call.current = undefined;
          onPress();
        }, 2 * PRESSED_DURATION);
      },
    },
  };
}
