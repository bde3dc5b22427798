import { useRef } from 'react';

/** The server sends a mail for each request. */
export const PAUSE_BETWEEN_MAILS = 5_000;

/** A gate that lets one call through, and then none for `pause` ms; only one for something else passes earlier. */
export function useThrottle(pause: number) {
  const passed = useRef({ what: '', at: 0 });
  return (what = '') => {
    const { current: last } = passed;
    if (what === last.what && Date.now() - last.at < pause) return false;
    passed.current = { what, at: Date.now() };
    return true;
  };
}
