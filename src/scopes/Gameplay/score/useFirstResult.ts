import { useRef } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useStableCallback } from '@/hooks/useStableCallback';

/**
 * Players may report more than once, after the time-out, and through a button even when their screen has gone.
 * The function given back is true at its first call only. A screen that plays several contents names each by a key.
 */
export function useFirstResult() {
  const taken = useRef(new Set<unknown>());
  const isMounted = useIsMounted();

  return useStableCallback((key?: number) => {
    if (!isMounted.current || taken.current.has(key)) return false;
    taken.current.add(key);
    return true;
  });
}
