import type { ImageCache } from './contracts';

/** Start-up waits for pictures, so slow ones must not hold it. */
const TIME_LIMIT = 10_000;

/** Each picture by itself: one that fails must not end the others. */
export const preloadWith = (preload: (address: string) => Promise<unknown>): ImageCache => ({
  preload(addresses) {
    const all = Promise.allSettled(addresses.filter(Boolean).map(preload));
    return new Promise(resolve => {
      const timeout = setTimeout(resolve, TIME_LIMIT);
      all.then(() => {
        clearTimeout(timeout);
        resolve();
      });
    });
  },
});
