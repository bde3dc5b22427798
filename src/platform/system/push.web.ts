import type { Push } from '../contracts';

export const push: Push = {
  configure: async () => {},
  checkPermissions: async () => false,
  requestPermissions: async () => false,
  setIconBadgeNumber() {},
  getToken: () => ({}),
};
