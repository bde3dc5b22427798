import { rejectAfter } from './rejectAfter';

/** Gives nothing for what fails or takes longer than that; the work itself goes on. */
export const waitAtMost = <T>(limit: number, promise: Promise<T>): Promise<T | undefined> =>
  rejectAfter(limit, promise).catch(() => undefined);
