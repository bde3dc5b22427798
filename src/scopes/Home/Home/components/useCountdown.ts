import { useEffect, useEffectEvent, useReducer } from 'react';

const TICK = 1000;

/**
 * The time left until a deadline, as `read` puts it. A tick renders only if that has changed. The end is reported
 * once for each deadline, at the first tick that finds no time left.
 */
export function useCountdown<Shown extends string | number>(
  deadline: number,
  read: (millisecondsLeft: number) => Shown,
  onComplete?: () => void,
): Shown {
  const [, render] = useReducer((renders: number) => renders + 1, 0);
  const readNow = () => read(Math.max(0, deadline - Date.now()));
  const shown = readNow();

  const tick = useEffectEvent((stop: () => void) => {
    if (readNow() !== shown) render();
    if (Date.now() < deadline) return;
    stop();
    onComplete?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new deadline starts a countdown that has ended anew
  useEffect(() => {
    const timer = setInterval(() => tick(() => clearInterval(timer)), TICK);
    return () => clearInterval(timer);
  }, [deadline]);
  return shown;
}
