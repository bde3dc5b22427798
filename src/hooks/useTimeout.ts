import { useEffect, useEffectEvent } from 'react';

/** Calls back once, `delay` ms after it is switched on. Switching it off or unmounting drops the call. */
export function useTimeout(onDue: () => unknown, delay: number, isOn = true) {
  const report = useEffectEvent(onDue);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => report(), delay);
    return () => clearTimeout(timer);
  }, [isOn, delay]);
}
