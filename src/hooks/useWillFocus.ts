import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

/** `useOnFocus` before the paint, so that what the slice still holds from the last visit does not flash. */
export function useWillFocus(onFocus: () => unknown) {
  const isFocused = useIsFocused();
  const report = useEffectEvent(onFocus);
  useLayoutEffect(() => {
    if (isFocused) report();
  }, [isFocused]);
}
