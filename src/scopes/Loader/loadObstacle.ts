import { wait } from '@/utils/wait';

/** Browsers fetch its script, which the first drawing does not need. A lost connection delays it until the next try. */
export async function loadObstacle(): Promise<typeof import('./Obstacle')> {
  try {
    return await import('./Obstacle');
  } catch {
    await wait(1_000);
    return loadObstacle();
  }
}
