import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { pushNotifications } from '@/platform/system/pushNotifications';
import { incrementReplay } from '@/store/actions/library';
import { getNbReplay } from '@/store/selectors/library';
import { fakeServer } from '../../../tests/fakeServer';
import { makeStore } from '../../../tests/makeStore';
import { useAppLife } from './useAppLife';

jest.mock('@/platform/display/orientation', () => ({ orientation: { lockPortrait: jest.fn() } }));

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a player who comes back the next day finds the news, a clean badge and new replays', async () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 6, 20) });
  const setBadge = jest.spyOn(pushNotifications, 'setIconBadgeNumber');
  const requests = fakeServer({});
  let change: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';

  const store = makeStore();
  await store.dispatch(incrementReplay());
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(() => useAppLife(), { wrapper });

  await act(async () => change('background'));
  jest.setSystemTime(new Date(2024, 4, 7, 8));
  expect(getNbReplay(store.getState())).toBe(1);
  await act(async () => change('active'));

  expect(setBadge).toHaveBeenCalledWith(0);
  expect(getNbReplay(store.getState())).toBe(0);
  expect(requests.map(({ name }) => name)).toContain('GET /api/Challenges/me/available');
});
