import { useEffect } from 'react';
import { createFlow } from '@/navigation/createFlow';
import { fromBottom } from '@/navigation/fromBottom';
import { ROUTES } from '@/navigation/routes';
import { BreakingNews, DailySerieOverview, FLOWS_AFTER_HOME, NPS, Welcome } from './flows';
import { MainNavigator } from './MainNavigator';

const HomeStack = createFlow(
  ROUTES.Main,
  {
    Home: MainNavigator,
    BreakingNews,
    Welcome,
    DailySerieOverview,
    NPS,
  },
  { screenOptions: fromBottom(500) },
);

/** The feed has the thread and the line to itself for so long. */
const PRELOAD_DELAY = 500;

/** The tabs, and the full-screen pages that the home feed opens over them. */
export function HomeNavigator() {
  useEffect(() => {
    const timer = setTimeout(async () => {
      for (const flow of FLOWS_AFTER_HOME) await flow.preload();
    }, PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return <HomeStack />;
}
