import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { getInstanceId } from '@/store/selectors/app';
import { getPlayer, getPlayerStatus, isPlayerAuthenticated } from '@/store/selectors/player';
import type { RootState, Thunk } from '@/store/state';

/** Whether the account lets its player in: its e-mail address needs no confirmation, or has one. */
export const isAdmitted = (state: RootState) => ['active', 'created'].includes(getPlayerStatus(state) ?? '');

/** Tells the services who plays from now on. */
export const identifyPlayer =
  (event: 'userSucceedsLogIn' | 'userEndSignUp'): Thunk<void> =>
  (_dispatch, getState) => {
    const player = getPlayer(getState());
    const instanceId = getInstanceId(getState());
    AnalyticsTracker[event]({ player, instanceId });
    crashReporter.registerContext(player.id, instanceId);
  };

/** The end of a sign-in; the account's status plays no part. */
export const enterHome: Thunk<void> = (dispatch, getState) => {
  if (!isPlayerAuthenticated(getState())) return;
  dispatch(identifyPlayer('userSucceedsLogIn'));
  navigateTo('Home');
};

/** The end of a sign-up, or the wait for the e-mail address to be confirmed. */
export const enterByStatus: Thunk<void> = (dispatch, getState) => {
  if (!isAdmitted(getState())) return navigateTo('EmailConfirmation');
  dispatch(identifyPlayer('userEndSignUp'));
  navigateTo('Home');
};
