import type { Connectivity } from '../../contracts';

/** Always online. */
export const connectivity: Connectivity = {
  current: () => true,
  subscribe: () => () => {},
  onAnswer: () => () => {},
  check: async () => true,
  fallBackOn() {},
};
