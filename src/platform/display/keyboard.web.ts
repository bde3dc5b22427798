import type { Keyboard } from '../contracts';

/** The browser deals with its keyboard alone; to dismiss it would take the focus out of the field. */
export const keyboard: Keyboard = {
  height: () => 0,
  subscribe: () => () => {},
  onOpened: () => () => {},
  dismiss() {},
};
