import type { Middleware } from 'redux';
import { otherTabs } from '@/platform/system/otherTabs';
import type { Action, ApiResult } from '../actions/apiAction';
import {
  fetchMe,
  PLAYER_FETCH_ME,
  PLAYER_LOGOUT,
  SIGNED_OUT_ELSEWHERE,
  signedOutElsewhere,
} from '../actions/player';
import { isUnauthorized } from '../errors';
import { getPlayerToken } from '../selectors/player';
import { signOuts } from '../signOuts';
import type { Dispatch, RootState } from '../state';
import { isRequest } from './api';

/** These tell by themselves whether the session has ended. */
const DECISIVE = [PLAYER_FETCH_ME, PLAYER_LOGOUT];

/** By these a player is signed out who has not asked for it here. */
const UNASKED = [PLAYER_FETCH_ME, SIGNED_OUT_ELSEWHERE];

/**
 * A 401 may be about the request or about the whole session: `fetchMe` tells, whose refusal signs the player out. The
 * screen that has sent the request learns of the failure after that, when it is left already.
 */
export const sessionCheckMiddleware: Middleware<object, RootState> = store => {
  const dispatch = store.dispatch as Dispatch;
  const currentToken = () => getPlayerToken(store.getState());
  let check: Promise<unknown> | undefined;

  async function follow(outcome: Promise<ApiResult>, token: string): Promise<ApiResult> {
    const result = await outcome;
    if (!result.error || !isUnauthorized(result.payload) || token !== currentToken()) return result;
    check ??= dispatch(fetchMe()).finally(() => {
      check = undefined;
    });
    await check;
    return result;
  }

  otherTabs.subscribe(left => {
    if (left === currentToken()) dispatch(signedOutElsewhere());
  });

  return next => value => {
    const token = currentToken();
    const isChecked = token && isRequest(value) && !value.baseUrl && !DECISIVE.includes(value.type);
    const outcome = next(value);
    if (token && !currentToken()) {
      // Another tab finds out by itself that a session has ended: what waits there then stays for its player.
      if (UNASKED.includes((value as Action).type)) signOuts.tell();
      else otherTabs.tell(token);
    }
    return isChecked ? follow(outcome as Promise<ApiResult>, token) : outcome;
  };
};
