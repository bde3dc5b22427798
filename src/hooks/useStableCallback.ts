import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function that keeps its identity and always runs the latest callback, for memoised rows and listeners. */
export function useStableCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
