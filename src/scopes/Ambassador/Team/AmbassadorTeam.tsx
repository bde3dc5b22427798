import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { SEmptyListPlaceholder } from '@/components/lists/SEmptyListPlaceholder';
import { Page } from '@/components/page/Page';
import { GREY, WHITE } from '@/customization/Color';
import { useColor, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { actions } from '@/store/actions/ambassador';
import {
  getNumFollowees,
  getTeamErrorMessage,
  getTeamItems,
  getTeamLoading,
} from '@/store/selectors/ambassador';
import { FolloweeList } from '../components/FolloweeList';
import { useErrorBanner } from '../useErrorBanner';
import { useTeamPaging } from '../useTeamPaging';
import { useWillFocus } from '../useWillFocus';
import { TeamListHeader } from './TeamListHeader';

const openMember = async (playerId: number) =>
  navigateTo('AmbassadorPlayer', {
    playerId,
    previousScreen: 'AmbassadorTeam',
    previousScreenParamString: undefined,
  });

export const AmbassadorTeam = withInfo(function AmbassadorTeam() {
  const { requireOnline } = useInfo();
  const color = useColor('settings');
  const hasMembers = useTypedSelector(getNumFollowees) > 0;
  const isLoading = useTypedSelector(getTeamLoading);
  const { refresh, listProps } = useTeamPaging({
    pageSize: 20,
    getItems: getTeamItems,
    getCount: getNumFollowees,
    request: (from, to) => requireOnline() && actions.getFollowees(from, to),
    keepsSavedRows: true,
  });
  useWillFocus(refresh);
  useErrorBanner(getTeamErrorMessage);

  return (
    <Page
      background={WHITE}
      scrollEnabled={false}
      headerProps={{
        title: t('ambassador:dashboard.team_info_title'),
        background: color,
        previousScreen: 'AmbassadorDashboard',
      }}
    >
      <FolloweeList
        getFollowees={getTeamItems}
        isLoading={isLoading}
        paging={listProps}
        onPress={openMember}
        header={<TeamListHeader hasMembers={hasMembers} color={color} />}
        emptyList={
          hasMembers ? null : (
            <SEmptyListPlaceholder
              icon="ambassador"
              iconColor={GREY}
              content={t('ambassador:team.no_player_yet')}
            />
          )
        }
      />
    </Page>
  );
});
