import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back each time the value is another one, and not when it is first there. */
export function useChange(value: unknown, onChange: () => void) {
  const last = useRef(value);
  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (value === last.current) return;
    last.current = value;
    report();
  }, [value]);
}
