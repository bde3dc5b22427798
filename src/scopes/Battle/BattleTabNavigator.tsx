import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';
import { BattleDashboardScreen } from './Dashboard/BattleDashboardScreen';
import { BattleSearchScreen } from './Search/BattleSearchScreen';

export const BattleTabNavigator = createFlow(
  ROUTES.Main.Home.BattleDashboard,
  { BattleDashboardScreen, BattleSearchScreen },
  { initialParams: { BattleDashboardScreen: WITH_TAB_BAR, BattleSearchScreen: WITH_TAB_BAR } },
);
