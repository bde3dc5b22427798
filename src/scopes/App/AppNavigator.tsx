import { createFlow } from '@/navigation/createFlow';
import { NavigationRoot } from '@/navigation/NavigationRoot';
import { ROUTES } from '@/navigation/routes';
import { previewToken } from '@/platform/previewToken';
import { AuthNavigator } from '@/scopes/Auth/AuthNavigator';
import { Loader } from '@/scopes/Loader/Loader';
import { HomeNavigator } from './HomeNavigator';

/** Switches between whole flows; none of them is kept when another one shows. */
const RootNavigator = createFlow(
  ROUTES,
  {
    Loader,
    Authentication: AuthNavigator,
    Main: HomeNavigator,
    Onboarding: createFlow(ROUTES.Onboarding, {}),
    DailySerie: createFlow(ROUTES.DailySerie, {}, { kind: 'switch' }),
    Battle: createFlow(ROUTES.Battle, {}, { kind: 'switch' }),
    Ambassador: createFlow(ROUTES.Ambassador, {}, { initial: 'AmbassadorDashboard' }),
  },
  {
    kind: 'switch',
    initial: previewToken ? 'ContentPreview' : 'Loader',
    // Nobody goes back from the home feed to the start-up, or from a battle into the one before.
    navigatorProps: { backBehavior: 'none' },
  },
);

export function AppNavigator() {
  return (
    <NavigationRoot>
      <RootNavigator />
    </NavigationRoot>
  );
}
