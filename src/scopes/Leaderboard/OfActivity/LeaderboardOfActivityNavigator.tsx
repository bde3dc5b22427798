import { CollapsingTabBar } from '@/components/lists/CollapsingTabBar';
import { useColor } from '@/hooks';
import { t } from '@/i18n';
import { createFlow } from '@/navigation/createFlow';
import type { TopTabBarProps } from '@/navigation/createTopTabNavigator';
import { ROUTES } from '@/navigation/routes';
import { LeaderboardList } from './LeaderboardList';
import { useHeaderHeight } from './layout';

const LeaderboardTabBar = (tabs: TopTabBarProps) => (
  <CollapsingTabBar
    {...tabs}
    labels={{
      'LeaderboardOfActivity/All': t('leaderboard:leaderboard_navbar.all'),
      'LeaderboardOfActivity/Favorites': t('leaderboard:leaderboard_navbar.favorites'),
    }}
    color={useColor('leaderboard')}
    top={useHeaderHeight()}
  />
);

export const LeaderboardOfActivityNavigator = createFlow(
  ROUTES.Main.Home.Leaderboard.LeaderboardOfActivity,
  {
    'LeaderboardOfActivity/All': () => <LeaderboardList isFavorites={false} />,
    'LeaderboardOfActivity/Favorites': () => <LeaderboardList isFavorites />,
  },
  { kind: 'topTabs', navigatorProps: { TabBar: LeaderboardTabBar } },
);
