import { createFlow } from '@/navigation/createFlow';
import { fromBottom } from '@/navigation/fromBottom';
import { ROUTES } from '@/navigation/routes';
import { MainNavigator } from './MainNavigator';

/** The tabs, and the full-screen pages that the home feed opens over them. */
export const HomeNavigator = createFlow(
  ROUTES.Main,
  {
    Home: MainNavigator,
    NPS: createFlow(ROUTES.Main.NPS, {}, { kind: 'switch' }),
  },
  { screenOptions: fromBottom(500) },
);
