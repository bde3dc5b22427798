import { rejectAfter } from '@/utils/rejectAfter';
import type { ImageCache } from '../contracts';

/** Start-up waits for pictures, so slow ones must not hold it. */
const TIME_LIMIT = 10_000;

/** Each picture by itself: one that fails must not end the others. */
export const preloadWith = (preload: (address: string) => Promise<unknown>): ImageCache => ({
  async preload(addresses) {
    await rejectAfter(TIME_LIMIT, Promise.allSettled(addresses.map(preload))).catch(() => {});
  },
});
