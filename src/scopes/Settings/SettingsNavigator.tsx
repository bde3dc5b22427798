import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';
import { ToS } from '@/scopes/ToS/ToS';

export const SettingsNavigator = createFlow(
  ROUTES.Main.Home.More,
  { ToS },
  { initialParams: { SettingsMenu: WITH_TAB_BAR } },
);
