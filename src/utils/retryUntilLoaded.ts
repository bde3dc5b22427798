import { wait } from './wait';

/** Tries again every second until it is loaded: a part of the web app that a lost connection must not leave out. */
export async function retryUntilLoaded<T>(load: () => T | Promise<T>): Promise<T> {
  try {
    return await load();
  } catch {
    await wait(1_000);
    return retryUntilLoaded(load);
  }
}
