import { useFocusEffect } from '@react-navigation/native';
import { useStableCallback } from './useStableCallback';

/** Calls back each time the screen or the top tab comes to the front, the first time included. */
export function useOnFocus(onFocus: () => unknown) {
  useFocusEffect(
    useStableCallback(() => {
      onFocus();
    }),
  );
}
