import { waitAtMost } from '@/utils/waitAtMost';

/** How long the splash screen may stay for a server that does not answer. */
const TIME_LIMIT = 5_000;

/** Gives nothing for what fails or takes too long: it must not keep the app from starting. */
export const skipWhenSlow = <T>(promise: Promise<T>): Promise<T | undefined> =>
  waitAtMost(TIME_LIMIT, promise);
