import { waitAtMost } from '@/utils/waitAtMost';
import type { Thunk } from '../state';
import { fetchAvailableChallenges } from './battle';
import { fetchCoreData } from './cards';

/** A player who wants to go on is held no longer; the requests run on. */
const TIME_LIMIT = 1000;

/**
 * Brings the home feed up to date after a day, a battle or a replay, once `saving` is through. Its new result
 * cards need the challenges too.
 */
export const refreshAfterPlay =
  (saving?: Promise<unknown>): Thunk<Promise<unknown>> =>
  dispatch =>
    waitAtMost(
      TIME_LIMIT,
      Promise.resolve(saving)
        .then(() => dispatch(fetchCoreData()))
        .then(() => dispatch(fetchAvailableChallenges())),
    );
