import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';

export const LeaderboardNavigator = createFlow(
  ROUTES.Main.Home.Leaderboard,
  {},
  { initialParams: { LeaderboardDashboard: WITH_TAB_BAR } },
);
