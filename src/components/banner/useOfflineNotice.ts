import { useEffect } from 'react';
import { useInfo } from './useInfo';

/** Tells a player who opens the screen without a connection. */
export function useOfflineNotice() {
  const { requireOnline } = useInfo();
  useEffect(() => {
    requireOnline();
  }, [requireOnline]);
}
