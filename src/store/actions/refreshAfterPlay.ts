import { waitAtMost } from '@/utils/waitAtMost';
import type { Thunk } from '../state';
import { refreshHome } from './refreshHome';

/** A player who wants to go on is held no longer; the requests run on. */
const TIME_LIMIT = 1000;

/** Brings the home feed up to date after a day, a battle or a replay, once `saving` is through. */
export const refreshAfterPlay =
  (saving?: Promise<unknown>): Thunk<Promise<unknown>> =>
  dispatch =>
    waitAtMost(
      TIME_LIMIT,
      Promise.resolve(saving).then(() => dispatch(refreshHome())),
    );
