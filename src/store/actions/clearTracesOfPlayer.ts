import { takeLaunchAddress } from '@/platform/system/launchAddress';
import { documentStorage } from '../documentStorage';
import { notices } from '../notices';

/**
 * What the store does not hold of a player who has left: their documents, the link that signed them in, and what was
 * still to be told. They have left all the same when this fails.
 */
export function clearTracesOfPlayer() {
  notices.clear();
  return Promise.allSettled([documentStorage.removeAll(), takeLaunchAddress()]);
}
