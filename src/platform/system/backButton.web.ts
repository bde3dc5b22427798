import type { BackButton } from '../contracts';

/** The app takes two entries of the history and stays on the upper one: arriving at the lower one is a press. */
const [LOWER, UPPER] = ['velmora/lower', 'velmora/upper'];

/** The newest first. */
let handlers: (() => boolean)[] = [];

function takeEntries() {
  if (window.history.state === UPPER) return;
  window.history.replaceState(LOWER, '');
  window.history.pushState(UPPER, '');
}

function handlePress({ state }: PopStateEvent) {
  if (state !== LOWER) return;
  if (handlers.some(handler => handler())) window.history.forward();
  else window.history.back();
}

export const backButton: BackButton = {
  subscribe(handler) {
    // Browsers skip an entry that was added without the player's doing. Adding a listener again changes nothing.
    for (const event of ['pointerup', 'click', 'keydown']) window.addEventListener(event, takeEntries, true);
    window.addEventListener('popstate', handlePress);
    handlers = [handler, ...handlers];
    return () => {
      handlers = handlers.filter(other => other !== handler);
    };
  },
};
