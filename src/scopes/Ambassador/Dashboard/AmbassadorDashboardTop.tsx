import { StyleSheet, View } from 'react-native';
import { SSpacer } from '@/components/layout/SSpacer';
import { LoadState } from '@/components/lists/LoadState';
import { UIcon } from '@/components/pictures/UIcon';
import { UText } from '@/components/text/UText';
import type { Color } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { useColor, useTypedSelector } from '@/hooks';
import type { Load } from '@/hooks/useLoad';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { getNumFollowees, getStatsNumActiveFollowees } from '@/store/selectors/ambassador';
import { teamStyle } from '../components/teamStyle';
import { openSearch } from '../openSearch';
import { SCompactTeamCard } from './SCompactTeamCard';

interface BlockProps {
  color: Color;
  /** Null while it is not known. */
  numFollowees: number | null;
}

function AmbassadorDashboardBanner({ color, numFollowees }: BlockProps) {
  const fill = { backgroundColor: color.hexString() };
  if (numFollowees !== 0) return <SSpacer size={SPACING.SPACING2} style={fill} />;
  const contrast = color.getContrastColor();
  return (
    <View style={[styles.invitation, fill]}>
      <UIcon name="ambassador-love" size={80} color={contrast} />
      <UText align="center" color={contrast}>
        {t('ambassador:dashboard.header')}
      </UText>
    </View>
  );
}

function AmbassadorDashboardTeamBlock({ color, numFollowees, load }: BlockProps & { load: Load }) {
  const nbrOfActivePlayers = useTypedSelector(getStatsNumActiveFollowees);
  return (
    <View>
      <View style={[styles.band, { backgroundColor: color.hexString() }]} />
      {numFollowees === null && load.status === 'failed' ? (
        <View style={teamStyle.card}>
          <LoadState load={load} />
        </View>
      ) : (
        <SCompactTeamCard
          isLoading={numFollowees === null && load.status !== 'loaded'}
          teamInfoTitle={t('ambassador:dashboard.team_info_title')}
          teamInfoNotice={t('ambassador:dashboard.team_info_notice')}
          teamInfoActionLabel={t('ambassador:dashboard.team_info_action_label')}
          teamInvitationTitle={t('ambassador:dashboard.team_invitation_title')}
          teamInvitationNotice={t('ambassador:dashboard.empty_list')}
          teamInvitationActionLabel={t('ambassador:dashboard.team_invitation_action_label')}
          nbrOfActivePlayers={nbrOfActivePlayers}
          nbrOfPlayers={numFollowees}
          color={color}
          onViewTeam={() => navigateTo('AmbassadorTeam')}
          onFindPlayers={openSearch}
        />
      )}
    </View>
  );
}

const AmbassadorDashboardActivitiesHeading = () => (
  <View style={teamStyle.heading}>
    <UText role="heading" level={2} typo="H3_STRONG">
      {t('ambassador:dashboard.team_activities')}
    </UText>
    <UText typo="CAPTION">{t('ambassador:dashboard.team_activities_notice')}</UText>
  </View>
);

export function AmbassadorDashboardTop({ load }: { load: Load }) {
  const block = { color: useColor('settings'), numFollowees: useTypedSelector(getNumFollowees) };
  return (
    <>
      <AmbassadorDashboardBanner {...block} />
      <AmbassadorDashboardTeamBlock {...block} load={load} />
      {block.numFollowees === 0 ? <SSpacer /> : <AmbassadorDashboardActivitiesHeading />}
    </>
  );
}

const styles = StyleSheet.create({
  invitation: {
    alignItems: 'center',
    gap: SPACING.SPACING2,
    paddingHorizontal: SPACING.SPACING7,
    paddingBottom: SPACING.SPACING6,
  },
  band: { position: 'absolute', width: '100%', height: '50%' },
});
