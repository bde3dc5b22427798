import { retry } from '@/utils/retry';
import { scriptUpdates } from './scriptUpdates';

/** For a part of the web app, which neither a lost connection nor a new version must leave out. */
export const retryUntilLoaded = <T>(load: () => T | Promise<T>) =>
  retry(
    async () => {
      try {
        return await load();
      } catch (error) {
        await scriptUpdates.renewPage();
        throw error;
      }
    },
    1_000,
    Infinity,
  );
