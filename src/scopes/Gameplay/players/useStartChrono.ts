import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';

/** The clock waits for a slow picture for so long. */
const PICTURE_TIME_LIMIT = 5_000;

/** Asks for the clock once: at mount, or as soon as the player is ready. */
export function useStartChrono(startChrono: (() => void) | undefined, isReady = true) {
  const start = useEffectEvent(() => startChrono?.());
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);
}

/** Asks for the clock once the picture shows without which nobody can play; `begin` is told of it. */
export function useStartWithPicture(startChrono: (() => void) | undefined, picture?: string | null) {
  const [isReady, setIsReady] = useState(!picture);
  const begin = useCallback(() => setIsReady(true), []);
  useTimeout(begin, PICTURE_TIME_LIMIT);
  useStartChrono(startChrono, isReady);
  return { isReady, begin };
}
