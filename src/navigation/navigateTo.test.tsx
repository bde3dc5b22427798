import { act, render, screen } from '@testing-library/react-native';
import { createTestFlow } from '../../tests/createTestFlow';
import { focusedPath } from './focusedScreen';
import { NavigationRoot } from './NavigationRoot';
import { navigationRef, returnTo } from './navigateTo';
import { ROUTES } from './routes';

const Tabs = createTestFlow(
  ROUTES.Main.Home,
  {
    Leaderboard: createTestFlow(ROUTES.Main.Home.Leaderboard, {}),
    More: createTestFlow(ROUTES.Main.Home.More, {}),
  },
  { kind: 'tabs', initialParams: { More: { tabBarVisible: true } } },
);
const Root = createTestFlow(
  ROUTES,
  {
    Authentication: createTestFlow(ROUTES.Authentication, {}),
    Main: createTestFlow(ROUTES.Main, { Home: Tabs }),
  },
  { kind: 'switch' },
);

const where = () => focusedPath(navigationRef.getRootState()).join('/');
const go = (...args: Parameters<typeof returnTo>) => act(async () => returnTo(...args));

// The transitions would go on after a test has seen what it is about.
jest.useFakeTimers();

beforeEach(async () => {
  await render(
    <NavigationRoot>
      <Root />
    </NavigationRoot>,
  );
});

test('a bare name reaches a screen in another flow, with the way back through its first screen', async () => {
  expect(screen.getByText('Loader')).toBeTruthy();
  await go('Login');
  expect(where()).toBe('Authentication/Login');
  await act(async () => navigationRef.goBack());
  expect(where()).toBe('Authentication/Auth');
});

test('a screen that is open already is returned to and keeps the parameters that are not given anew', async () => {
  await go('LeaderboardOfActivity', { activityId: 7, fromHome: true });
  await go('BreakingNews');
  expect(where()).toBe('Main/BreakingNews');
  await go('LeaderboardOfActivity', { activityId: 8 });
  expect(where()).toBe('Main/Home/Leaderboard/LeaderboardOfActivity');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ activityId: 8, fromHome: true });
});

test('"Home" is the tab, from wherever it is asked for', async () => {
  await go('Home');
  await go('Contact');
  await go('Home');
  expect(where()).toBe('Main/Home/Home');
});

test('a flow that is opened as a whole shows where it is, not the screen that it was last opened with', async () => {
  await go('Contact');
  await act(async () => navigationRef.goBack());
  expect(where()).toBe('Main/Home/More/SettingsMenu');
  await go('Home');
  await go('More');
  expect(where()).toBe('Main/Home/More/SettingsMenu');
});
