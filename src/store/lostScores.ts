import { t } from '@/i18n';
import type { Action } from './actions/apiAction';
import { BATTLE_UPDATE_SCORE, MARK_AS_PLAYED_CHALLENGE } from './actions/battle';
import { DAILY_UPDATE_PLAYERSCORE } from './actions/campaign';
import { tellInFront } from './notices';

/** Without one of these the player has played in vain. */
const SCORES = [DAILY_UPDATE_PLAYERSCORE, BATTLE_UPDATE_SCORE, MARK_AS_PLAYED_CHALLENGE];

/** Tells the player when there is a score among the writes that will not be sent any more. */
export function tellOfLostScores(writes: Iterable<Action>) {
  if (Array.from(writes).some(({ type }) => SCORES.includes(type))) {
    tellInFront({ type: 'Error', message: t('library:network.offline_modal_explanation') });
  }
}
