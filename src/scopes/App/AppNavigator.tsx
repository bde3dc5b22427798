import { useEffect } from 'react';
import { useTypedSelector } from '@/hooks';
import { FailedScreenContext } from '@/navigation/Boundary';
import { createFlow } from '@/navigation/createFlow';
import { lazyFlow } from '@/navigation/lazyFlow';
import { NavigationRoot } from '@/navigation/NavigationRoot';
import { ROUTES, type RouteName } from '@/navigation/routes';
import { KeptMemory } from '@/navigation/useKept';
import { previewToken } from '@/platform/config/previewToken';
import { getFirstRoute } from '@/scopes/Loader/firstRoute';
import { Loader } from '@/scopes/Loader/Loader';
import { loadTexts } from '@/scopes/Loader/loadTexts';
import { STEP_DURATION } from '@/scopes/Loader/ProgressBar';
import { isPlayerActive } from '@/store/selectors/player';
import { Authentication } from './authentication';
import { FailedScreen } from './FailedScreen';
import { Ambassador, Battle, DailySerie, Main, Onboarding, SwitchInstance } from './flows';

/** Takes the place of the start-up, and so loads the texts. */
const ContentPreview = lazyFlow(async () => {
  const script = import('@/scopes/Library/Preview/ContentPreview');
  const [file] = await Promise.all([script, loadTexts()]);
  return file.ContentPreview;
});

/** By the route that a start leads to. */
const FIRST_FLOWS: { [Name in RouteName]?: { preload(): unknown } } = {
  Auth: Authentication,
  Login: Authentication,
  EmailConfirmation: Authentication,
  Home: Main,
  SwitchInstance,
};

/** Switches between whole flows; none of them is kept when another one shows. */
const RootNavigator = createFlow(
  ROUTES,
  {
    Loader,
    Authentication,
    Main,
    Onboarding,
    DailySerie,
    Battle,
    SwitchInstance,
    ContentPreview,
    Ambassador,
  },
  {
    kind: 'switch',
    initial: previewToken ? 'ContentPreview' : 'Loader',
    // Nobody goes back from the home feed to the start-up, or from a battle into the one before.
    navigatorProps: { backBehavior: 'none', cover: { name: 'Loader', duration: STEP_DURATION } },
  },
);

export function AppNavigator() {
  const firstRoute = useTypedSelector(getFirstRoute);
  const isActive = useTypedSelector(isPlayerActive);
  useEffect(() => {
    // The script of the flow that comes first is fetched while the loading screen shows.
    FIRST_FLOWS[firstRoute]?.preload();
    // The home of a newcomer only leads on to the first questions.
    if (firstRoute === 'Home' && !isActive) Onboarding.preload();
  }, [firstRoute, isActive]);

  return (
    <NavigationRoot>
      <KeptMemory>
        <FailedScreenContext value={FailedScreen}>
          <RootNavigator />
        </FailedScreenContext>
      </KeptMemory>
    </NavigationRoot>
  );
}
