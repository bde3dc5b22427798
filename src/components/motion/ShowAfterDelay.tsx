import { type ReactNode, useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';

const DELAY = 500;

/** What only those see who have to wait: a moment's wait would make it flicker. */
export function ShowAfterDelay({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useTimeout(() => setIsDue(true), DELAY);
  return isDue ? children : null;
}
