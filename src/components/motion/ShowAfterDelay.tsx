import { type ReactNode, useEffect, useState } from 'react';

const DELAY = 500;

/** What only those see who have to wait: a moment's wait would make it flicker. */
export function ShowAfterDelay({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isDue ? children : null;
}
