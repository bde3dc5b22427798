import type { KeyStore } from '../contracts';

/** What the phone's key store would hold. */
export const secrets = new Map<string, string>();

export const keyStore: KeyStore = {
  isAvailable: true,
  read: async key => secrets.get(key) ?? null,
  write: async (key, value) => {
    secrets.set(key, value);
  },
  remove: async key => {
    secrets.delete(key);
  },
};
