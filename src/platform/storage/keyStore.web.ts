import type { KeyStore } from '../contracts';

export const keyStore: KeyStore = {
  isAvailable: false,
  read: async () => null,
  write: async () => {},
  remove: async () => {},
};
