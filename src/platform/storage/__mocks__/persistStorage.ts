import type { PersistStorage } from '../../contracts';

const entries = new Map<string, string>();

/** Keeps its entries for as long as the test file runs. */
export const persistStorage: PersistStorage = {
  getItem: async key => entries.get(key) ?? null,
  setItem: async (key, value) => {
    entries.set(key, value);
  },
  removeItem: async key => {
    entries.delete(key);
  },
};
