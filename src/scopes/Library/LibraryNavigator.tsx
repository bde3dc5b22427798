import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';

export const LibraryNavigator = createFlow(
  ROUTES.Main.Home.Library,
  {},
  { initialParams: { LibraryDashboard: WITH_TAB_BAR } },
);
