import { TabBar } from '@/components/page/TabBar';
import { createFlow } from '@/navigation/createFlow';
import type { Navigation } from '@/navigation/goBack';
import { lazyFlow } from '@/navigation/lazyFlow';
import { ROUTES } from '@/navigation/routes';

const TABS = ROUTES.Main.Home;

const ToS = lazyFlow(() => import('@/scopes/ToS/ToS').then(screen => screen.ToS));

/** From the first drawing on; later each page says for itself whether it leaves room for the tab bar. */
const WITH_BAR = { tabBarVisible: true };

const drawTabBar = ({ navigation }: { navigation: Navigation }) => (
  <TabBar showLabel showBattle navigation={navigation} />
);

/** The tabs of the app; "Profile" has none of its own and is reached by navigation only. */
export const MainNavigator = createFlow(
  TABS,
  {
    Leaderboard: createFlow(TABS.Leaderboard, {}, { initialParams: { LeaderboardDashboard: WITH_BAR } }),
    BattleDashboard: createFlow(
      TABS.BattleDashboard,
      {},
      { initialParams: { BattleDashboardScreen: WITH_BAR } },
    ),
    Library: createFlow(TABS.Library, {}, { initialParams: { LibraryDashboard: WITH_BAR } }),
    More: createFlow(TABS.More, { ToS }, { initialParams: { SettingsMenu: WITH_BAR } }),
    Profile: createFlow(TABS.Profile, {}),
  },
  {
    kind: 'tabs',
    initialParams: {
      Home: WITH_BAR,
      Leaderboard: WITH_BAR,
      BattleDashboard: WITH_BAR,
      Library: WITH_BAR,
      More: WITH_BAR,
    },
    navigatorProps: { tabBar: drawTabBar },
  },
);
