import type { SavedState } from '../contracts';

/** What would be on the disk: tests fill it, read it and fail it. */
export const entries = new Map<string, string>();

export const savedState: SavedState = {
  getItem: async key => entries.get(key) ?? null,
  setItem: async (key, value) => {
    entries.set(key, value);
  },
  removeItem: async key => {
    entries.delete(key);
  },
};
