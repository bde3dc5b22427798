import { useNavigation } from '@react-navigation/native';
import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { SSpacer } from '@/components/layout/SSpacer';
import { SLeaderboardPastCard } from '@/components/lists/SLeaderboardPastCard';
import { Page } from '@/components/page/Page';
import { useColor, useTypedDispatch, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import type { Navigation } from '@/navigation/goBack';
import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { actions } from '@/store/actions/ambassador';
import {
  getActivitiesCount,
  getActivitiesErrorMessage,
  getActivitiesItems,
  getActivitiesLoading,
  getNumFollowees,
} from '@/store/selectors/ambassador';
import { NoActivityYet } from '../components/NoActivityYet';
import { END_SPACE } from '../components/teamStyle';
import { useErrorBanner } from '../useErrorBanner';
import { useTeamPaging } from '../useTeamPaging';
import { useWillFocus } from '../useWillFocus';
import { AmbassadorActivityList } from './AmbassadorActivityList';
import { AmbassadorDashboardTop } from './AmbassadorDashboardTop';

function openCampaign(activityId: number) {
  AnalyticsTracker.userAmbassadorOpenDashboardCampaignCard();
  navigateTo('AmbassadorCampaign', { activityId, fromHome: undefined, endDate: undefined });
}

function AmbassadorDashboardEmptyList() {
  const isKnownEmpty = useTypedSelector(state => getNumFollowees(state) > 0 && !getActivitiesLoading(state));
  return isKnownEmpty && <NoActivityYet />;
}

function AmbassadorDashboardFooter() {
  const isMoreComing = useTypedSelector(state => getNumFollowees(state) > 0 && getActivitiesLoading(state));
  if (!isMoreComing) return <SSpacer size={END_SPACE} />;
  return [0, 1, 2].map(card => <SLeaderboardPastCard key={card} isLoaded status="" title="" fromTo="" />);
}

/** The team manager's home: the team, and how it takes part in each campaign. */
export const AmbassadorDashboard = withInfo(function AmbassadorDashboard() {
  const navigation = useNavigation<Navigation>();
  const dispatch = useTypedDispatch();
  const { requireOnline } = useInfo();
  const color = useColor('settings');
  const activities = useTypedSelector(getActivitiesItems);
  const { refresh, listProps } = useTeamPaging({
    pageSize: 20,
    getItems: getActivitiesItems,
    getCount: getActivitiesCount,
    // On a phone the dashboard stays under the campaign, which uses the same list.
    request: (from, to) =>
      (from === 0 || navigation.isFocused()) && requireOnline() && actions.getTeamActivities(from, to),
    keepsSavedRows: true,
  });
  useWillFocus(() => {
    if (requireOnline()) dispatch(actions.getTeamStats());
    refresh();
  });
  useErrorBanner(getActivitiesErrorMessage, { atOpening: true });

  return (
    <Page
      background={color.tint(100)}
      scrollEnabled={false}
      headerProps={{
        title: t('settings:menu.ambassador_area'),
        background: color,
        previousScreen: 'SettingsMenu',
      }}
    >
      <AmbassadorActivityList
        activities={activities}
        header={AmbassadorDashboardTop}
        emptyList={AmbassadorDashboardEmptyList}
        footer={AmbassadorDashboardFooter}
        paging={listProps}
        onPress={openCampaign}
      />
    </Page>
  );
});
