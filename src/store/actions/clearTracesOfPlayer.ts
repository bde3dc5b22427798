import { takeLaunchAddress } from '@/platform/system/launchAddress';
import { documentStorage } from '../documentStorage';

/**
 * What the store does not hold of a player who has left: their documents, and the link that signed them in. They
 * have left all the same when this fails.
 */
export const clearTracesOfPlayer = () =>
  Promise.allSettled([documentStorage.removeAll(), takeLaunchAddress()]);
