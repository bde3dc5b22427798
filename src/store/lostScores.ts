import { t } from '@/i18n';
import { BATTLE_UPDATE_SCORE, MARK_AS_PLAYED_CHALLENGE } from './actions/battle';
import { DAILY_UPDATE_PLAYERSCORE } from './actions/campaign';
import { tellInFront } from './notices';
import type { RootState } from './state';

/** Without one of these the player has played in vain. */
const SCORES = [DAILY_UPDATE_PLAYERSCORE, BATTLE_UPDATE_SCORE, MARK_AS_PLAYED_CHALLENGE];

/** Tells a player who has left what the queue still held of them; the next one is not told. */
export function tellOfLostScores({ app: before }: RootState, { app: after, player }: RootState) {
  const isLost = !player.token && after.actionQueue.isEmpty();
  if (isLost && before.actionQueue.some(({ type }) => SCORES.includes(type))) {
    tellInFront({ type: 'Error', message: t('library:network.offline_modal_explanation') });
  }
}
