import { retry } from './retry';

/** For a part of the web app, which a lost connection must not leave out. */
export const retryUntilLoaded = <T>(load: () => T | Promise<T>) => retry(load, 1_000, Infinity);
