import type { Middleware } from 'redux';
import type { Action } from '../actions/apiAction';
import { PLAYER_FETCH_ME } from '../actions/player';
import { getPlayerToken } from '../selectors/player';
import type { RootState } from '../state';

/**
 * Keeps an answer to `fetchMe` from the reducers when the player has signed in or out since it was asked for: it
 * would sign out the one who has just come, or sign in the one who has just left. A token that `fetchMe` itself
 * has renewed is still the same sign-in.
 */
export const lateProfileMiddleware: Middleware<object, RootState> = ({ getState }) => {
  let signIn = 0;
  const askedIn = new Map<string | undefined, number>();

  return next => value => {
    const { type, meta } = value as Action;
    if (type !== PLAYER_FETCH_ME) {
      const token = getPlayerToken(getState());
      const result = next(value);
      if (getPlayerToken(getState()) !== token) signIn += 1;
      return result;
    }
    const { phase, transaction } = meta ?? {};
    if (phase === 'start') askedIn.set(transaction, signIn);
    const isLate = (askedIn.get(transaction) ?? signIn) !== signIn;
    if (phase !== 'start') askedIn.delete(transaction);
    return isLate ? value : next(value);
  };
};
