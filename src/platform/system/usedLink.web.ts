import type { UsedLink } from '../contracts';

const KEY = 'used-referrer';

/** A tab keeps the referring page through every reload. */
export const usedLink: UsedLink = {
  read: async () => sessionStorage.getItem(KEY),
  write: async mark => sessionStorage.setItem(KEY, mark),
};
