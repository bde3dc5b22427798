import type { Middleware } from 'redux';
import type { Action } from '../actions/apiAction';
import { PLAYER_FETCH_ME } from '../actions/player';
import { hasChangedHands } from '../reducers/queueOwner';
import { getPlayerToken } from '../selectors/player';
import type { RootState } from '../state';

/**
 * Keeps answers from the reducers that were asked for before the store was emptied: they would bring back the player
 * or the company that has been left. An answer to `fetchMe` is late as soon as somebody has signed in or out: it
 * would sign out the one who has just come. A token that `fetchMe` itself has renewed is still the same sign-in.
 */
export const formerPlayerRepliesMiddleware: Middleware<object, RootState> = ({ getState }) => {
  let emptied = 0;
  let signIns = 0;
  const askedAt = new Map<string, number>();

  return next => value => {
    const { type, meta: { phase, transaction } = {} } = value as Action;
    const time = type === PLAYER_FETCH_ME ? signIns : emptied;
    if (transaction && phase === 'start') askedAt.set(transaction, time);
    else if (transaction) {
      const isLate = askedAt.get(transaction) !== time;
      askedAt.delete(transaction);
      if (isLate) return value;
    }

    const before = getState();
    const result = next(value);
    const after = getState();
    if (hasChangedHands(before, after)) emptied += 1;
    if (type !== PLAYER_FETCH_ME && getPlayerToken(after) !== getPlayerToken(before)) signIns += 1;
    return result;
  };
};
