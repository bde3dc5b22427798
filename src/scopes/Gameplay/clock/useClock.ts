import { useEffect, useState } from 'react';
import { createClock } from './clock';

/** A clock that lives as long as its component, and stops with it. */
export function useClock() {
  const [clock] = useState(createClock);
  useEffect(() => () => void clock.stop(), [clock]);
  return clock;
}
