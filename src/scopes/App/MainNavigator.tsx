import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';

const TABS = ROUTES.Main.Home;

/** The tabs of the app; "Profile" has none of its own and is reached by navigation only. */
export const MainNavigator = createFlow(
  TABS,
  {
    Leaderboard: createFlow(TABS.Leaderboard, {}),
    BattleDashboard: createFlow(TABS.BattleDashboard, {}),
    Library: createFlow(TABS.Library, {}),
    More: createFlow(TABS.More, {}),
    Profile: createFlow(TABS.Profile, {}),
  },
  { kind: 'tabs' },
);
