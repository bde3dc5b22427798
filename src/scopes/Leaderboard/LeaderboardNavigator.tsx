import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';
import { LeaderboardDashboard } from './Dashboard/LeaderboardDashboard';
import { LeaderboardOfActivity } from './OfActivity/LeaderboardOfActivity';

export const LeaderboardNavigator = createFlow(
  ROUTES.Main.Home.Leaderboard,
  { LeaderboardDashboard, LeaderboardOfActivity },
  { initialParams: { LeaderboardDashboard: WITH_TAB_BAR } },
);
