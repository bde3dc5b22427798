import type { PersistStorage } from '../../contracts';

const entries = new Map<string, string>();

/** Keeps its entries for as long as the test file runs. */
export const persistStorage: PersistStorage = {
  getItem: async key => entries.get(key) ?? null,
  setItem: async (key, value, mayReplace = () => true) => {
    const isWritten = mayReplace(entries.get(key) ?? null);
    if (isWritten) entries.set(key, value);
    return isWritten;
  },
  removeItem: async key => {
    entries.delete(key);
  },
};
