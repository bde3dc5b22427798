import type { Unsubscribe } from '@/platform/contracts';
import type { Message } from './infoMessages';

/** A message that arises outside of the screen in front, which shows it. A failure stays until it is closed. */
export interface Notice extends Message {
  /** Sends again what was not saved. */
  retry?: () => unknown;
}

let pending: readonly Notice[] = [];
const listeners = new Set<() => void>();

function update(next: readonly Notice[]) {
  pending = next;
  for (const listener of [...listeners]) listener();
}

/** Tells the player wherever they are by now. What is said already is not said twice. */
export const tellInFront = (notice: Notice) =>
  update([...pending.filter(({ message }) => message !== notice.message), notice]);

/** For the banner that shows them, the oldest one first. */
export const notices = {
  current: () => pending[0],
  dismiss: (notice: Notice) => update(pending.filter(other => other !== notice)),
  /** They are nobody else's business. */
  clear: () => update([]),
  subscribe(listener: () => void): Unsubscribe {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
