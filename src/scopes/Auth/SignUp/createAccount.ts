import { navigateTo } from '@/navigation/navigateTo';
import type { ApiResult } from '@/store/actions/apiAction';
import { signupPlayerCreation } from '@/store/actions/signup';
import { toPlain } from '@/store/records/toPlain';
import { getPlayer, playerHasLanguage } from '@/store/selectors/player';
import { getAuthenticationStatus } from '@/store/selectors/signup';
import type { Thunk } from '@/store/state';
import { enterByStatus } from '../enter';

/** Makes the account of what the steps before have left in the store, or completes the one that is there. */
export const createAccount =
  (password: string, magicCode: string | null = null): Thunk<Promise<ApiResult>> =>
  (dispatch, getState) => {
    const state = getState();
    const player = toPlain(getPlayer(state));
    return dispatch(signupPlayerCreation(player, getAuthenticationStatus(state), magicCode, password));
  };

/** Leads the owner of a new account on. `onCreated` comes before. */
export const leaveCreation =
  (onCreated: () => void): Thunk<void> =>
  (dispatch, getState) => {
    onCreated();
    if (playerHasLanguage(getState())) dispatch(enterByStatus);
    else navigateTo('SelectLanguage');
  };
