import { useMemo } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useDecline } from '@/components/battle/useDecline';
import { useColor, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { getChallengesToDisplay } from '@/store/selectors/battle';
import { getPlayerId } from '@/store/selectors/player';
import { type CreateChallenge, openBattle } from '../useCreateChallenge';
import { SBattleDashboardHeader } from './SBattleDashboardHeader';

const RANDOM_OPPONENT = 0;

export function BattleDashboardHeader({ loading, create }: { loading: boolean; create: CreateChallenge }) {
  const { requireOnline } = useInfo();
  const waiting = useTypedSelector(getChallengesToDisplay);
  const challenges = useMemo(() => waiting.toArray(), [waiting]);

  return (
    <SBattleDashboardHeader
      loading={loading}
      playerId={useTypedSelector(getPlayerId)}
      challenges={challenges}
      backgroundColor={useColor('battle')}
      carouselLabel={t('battle:battle_dashboard.active')}
      randomButtonContent={t('battle:battle_dashboard.random_battle')}
      pendingLabel={t('battle:battle_dashboard.pending_label')}
      tagLabel={t('battle:battle_dashboard.tag_label')}
      giveUpLabel={t('battle:battle_dashboard.give_up_label')}
      giveUpButtonLabel={t('battle:battle_dashboard.give_up_button')}
      getExpiryLabel={hour => t('battle:battle_dashboard.expiry_label', { hour })}
      onRandomPress={() => {
        AnalyticsTracker.userRandomBattle();
        return create.onPress(RANDOM_OPPONENT);
      }}
      onRandomEndLoading={create.onRequestEnd}
      onBattleLaunch={challengeId => requireOnline() && openBattle(challengeId)}
      onBattleDecline={useDecline()}
    />
  );
}
