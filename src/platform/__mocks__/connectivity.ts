import type { Connectivity } from '../contracts';

/** A test sets `isConnected`; nothing is probed. */
export const network = { isConnected: true };

export const connectivity: Connectivity = {
  current: () => network.isConnected,
  subscribe: () => () => {},
  check: async () => network.isConnected,
};
