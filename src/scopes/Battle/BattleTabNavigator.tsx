import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';

export const BattleDashboardNavigator = createFlow(
  ROUTES.Main.Home.BattleDashboard,
  {},
  { initialParams: { BattleDashboardScreen: WITH_TAB_BAR } },
);
