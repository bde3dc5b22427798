import { useEffect, useEffectEvent } from 'react';

/** Asks for the clock once: at mount, or as soon as the player is ready. */
export function useStartChrono(startChrono: (() => void) | undefined, isReady = true) {
  const start = useEffectEvent(() => startChrono?.());
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);
}
