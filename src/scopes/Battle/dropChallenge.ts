import { t } from '@/i18n';
import { declineChallengeFromState } from '@/store/actions/battle';
import { notices, tellInFront } from '@/store/notices';
import type { Thunk } from '@/store/state';

const SUBJECT = 'battle';

export const tooLate = () => t('giftshop:giftshop_confirmation.errors.outside_validity_period.title');

/** Takes away the card of a challenge that cannot be played, and says why. */
export const dropChallenge =
  (challengeId: number, reason: string): Thunk<Promise<unknown>> =>
  dispatch => {
    tellInFront({ type: 'Error', message: `${t('common:battle')}: ${reason}`, subject: SUBJECT });
    return dispatch(declineChallengeFromState(challengeId));
  };

/** The next battle takes the word on the last one away. */
export const withdrawReason = () => notices.withdraw(SUBJECT);
