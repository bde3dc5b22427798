import type { Middleware } from 'redux';
import type { Action } from '../actions/apiAction';
import { clearTracesOfPlayer } from '../actions/clearTracesOfPlayer';
import { PLAYER_FETCH_ME, PLAYER_LOGOUT } from '../actions/player';
import { hasChangedHands } from '../reducers/queueOwner';
import { getPlayerToken } from '../selectors/player';
import type { RootState } from '../state';

/** A log-out empties the store also where it leaves a queue and its owner. */
const isEmptied = (type: string, before: RootState, after: RootState) =>
  type === PLAYER_LOGOUT ? after !== before : hasChangedHands(before, after);

/**
 * Keeps answers from the reducers that were asked for before the store was emptied: they would bring back the player
 * or the company that has been left. An answer to `fetchMe` is late as soon as somebody has signed in or out: it
 * would sign out the one who has just come. A token that `fetchMe` itself has renewed is still the same sign-in.
 * What the store does not hold of the one who has left is cleared away too.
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
    if (type !== PLAYER_FETCH_ME && getPlayerToken(after) !== getPlayerToken(before)) signIns += 1;
    if (!isEmptied(type, before, after)) return result;
    emptied += 1;
    return clearTracesOfPlayer().then(() => result);
  };
};
