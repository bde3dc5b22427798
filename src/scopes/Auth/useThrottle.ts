import { useRef } from 'react';

/** The server sends a mail for each request. */
export const PAUSE_BETWEEN_MAILS = 5_000;

/** A gate that lets one call through, and then none for `pause` ms. */
export function useThrottle(pause: number) {
  const passedAt = useRef(0);
  return () => {
    if (Date.now() - passedAt.current < pause) return false;
    passedAt.current = Date.now();
    return true;
  };
}
