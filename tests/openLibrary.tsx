import { act, screen, userEvent } from '@testing-library/react-native';
import { returnTo } from '@/navigation/navigateTo';
import { ROUTES } from '@/navigation/routes';
import { connectivity } from '@/platform/system/connectivity';
import { LibraryNavigator } from '@/scopes/Library/LibraryNavigator';
import { fetchConfigurations } from '@/store/actions/app';
import { fetchMe } from '@/store/actions/player';
import { createTestFlow } from './createTestFlow';
import { fakeServer } from './fakeServer';
import { makeStore } from './makeStore';
import { renderApp } from './renderApp';
import { sample } from './sample';
import { pass } from './time';

const Tabs = createTestFlow(ROUTES.Main.Home, { Library: LibraryNavigator }, { kind: 'tabs' });
const Root = createTestFlow(
  ROUTES,
  { Main: createTestFlow(ROUTES.Main, { Home: Tabs }) },
  { kind: 'switch', initial: 'Main' },
);

/** Needs fake timers. */
export async function go(...route: Parameters<typeof returnTo>) {
  await act(async () => returnTo(...route));
  await pass();
}

export async function press(name: string | RegExp, role: 'button' | 'tab' = 'button') {
  await userEvent.press(screen.getByRole(role, { name }));
  await pass();
}

export const goOffline = () => jest.spyOn(connectivity, 'current').mockReturnValue(false);

/** A signed-in player on a bare home feed, with the library beside it; its server has what a test gives it. */
export async function startLibrary(answers: Parameters<typeof fakeServer>[0] = {}) {
  const requests = fakeServer({
    'GET /api/Players/me': { body: sample.signIn() },
    'GET /api/Configurations/fetch': { body: [] },
    'GET /api/Activities/me/accessibleActivitiesCompletion': { body: [] },
    'GET /api/Categories/me': { body: [{ id: 3, label: 'Safety' }] },
    'GET /api/Documents/me': { body: { documents: [], count: 0 } },
    ...answers,
  });
  const store = makeStore();
  await Promise.all([store.dispatch(fetchMe()), store.dispatch(fetchConfigurations())]);
  await renderApp(Root, store);
  return { store, requests };
}
