import type { KeyboardEvent } from 'react';

/** The browser toolkit lets the space key press buttons only. */
export const spaceKey = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};
