import { type ReactNode, useEffect, useState } from 'react';

const PATIENCE = 500;

/** What only those see who have to wait: a moment's wait would make it flicker. */
export function Late({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isDue ? children : null;
}
