import { wait } from './wait';

/** Tries again after each failure, until `limit` ms have passed; then it fails as the last try did. */
export async function retry<T>(work: () => T | Promise<T>, pause: number, limit: number): Promise<T> {
  try {
    return await work();
  } catch (error) {
    if (limit < pause) throw error;
    await wait(pause);
    return retry(work, pause, limit - pause);
  }
}
