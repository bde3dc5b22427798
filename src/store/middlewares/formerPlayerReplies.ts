import type { Middleware } from 'redux';
import type { Action } from '../actions/apiAction';
import { clearTracesOfPlayer } from '../actions/clearTracesOfPlayer';
import { PLAYER_FETCH_ME, PLAYER_GIVE_UP_LOG_IN, PLAYER_LOG_IN, PLAYER_LOGOUT } from '../actions/player';
import { hasChangedHands } from '../reducers/queueOwner';
import { getPlayerToken } from '../selectors/player';
import type { RootState } from '../state';

/** A log-out empties the store also where it leaves a queue and its owner. */
const isEmptied = (type: string, before: RootState, after: RootState) =>
  type === PLAYER_LOGOUT ? after !== before : hasChangedHands(before, after);

const forget = (type: string) => ({ type: 'FORGET_REQUEST', meta: { drops: [type] } });

/**
 * Keeps answers from the reducers that were asked for before the store was emptied: they would bring back the player
 * or the company that has been left. What the store does not hold of them is cleared away too. An answer to a log-in or
 * to `fetchMe` is late as soon as somebody has signed in or out, or has given the log-in up: it would take the place of
 * the one who has come since. A token that `fetchMe` itself has renewed is still the same sign-in.
 */
export const formerPlayerRepliesMiddleware: Middleware<object, RootState> = ({ getState }) => {
  let emptied = 0;
  let signIns = 0;
  const askedAt = new Map<string, number>();

  return next => value => {
    const { type, meta: { phase, transaction } = {} } = value as Action;
    const time = type === PLAYER_FETCH_ME || type === PLAYER_LOG_IN ? signIns : emptied;
    if (transaction && phase === 'start') askedAt.set(transaction, time);
    else if (transaction) {
      const isLate = askedAt.get(transaction) !== time;
      askedAt.delete(transaction);
      if (isLate) {
        // No screen asks again for what is on its way, where it would stay for ever.
        if (getState().requests[type]?.transaction === transaction) next(forget(type));
        return value;
      }
    }

    const before = getState();
    const result = next(value);
    const after = getState();
    const isOtherToken = type !== PLAYER_FETCH_ME && getPlayerToken(after) !== getPlayerToken(before);
    if (isOtherToken || type === PLAYER_GIVE_UP_LOG_IN) signIns += 1;
    if (!isEmptied(type, before, after)) return result;
    emptied += 1;
    // At a start, the saved state of another company than the first one takes the place of an empty one.
    if (before.app.queueOwner === null) return result;
    return clearTracesOfPlayer().then(() => result);
  };
};
