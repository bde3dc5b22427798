import type { Unsubscribe } from '@/platform/contracts';

const listeners = new Set<() => void>();

/** Tells that a player has been signed out who has not asked for it here. */
export const signOuts = {
  tell() {
    for (const listener of [...listeners]) listener();
  },
  subscribe(listener: () => void): Unsubscribe {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
