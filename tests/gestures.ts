import { act, screen, userEvent } from '@testing-library/react-native';
import { returnTo } from '@/navigation/navigateTo';
import { connectivity } from '@/platform/system/connectivity';
import { pass } from './time';

/** Leaves time for the press, a quick request and what follows. Needs fake timers, as `go` does. */
export async function press(name: string | RegExp, role: 'button' | 'radio' | 'tab' = 'button') {
  await userEvent.press(screen.getByRole(role, { name }));
  await pass();
}

/** Opens a screen as another one would. */
export async function go(...route: Parameters<typeof returnTo>) {
  await act(async () => returnTo(...route));
  await pass();
}

/** No probe and no request is answered; the function that it gives brings the connection back. */
export function goOffline() {
  const { fetch } = globalThis;
  jest.spyOn(connectivity, 'current').mockReturnValue(false);
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  return () => {
    jest.spyOn(connectivity, 'current').mockReturnValue(true);
    globalThis.fetch = fetch;
  };
}

/** What a view hears that has taken a touch: where the finger is, and at which millisecond. */
export function touchAt(x: number, time: number) {
  const touch = { touchActive: true, currentPageX: x, currentPageY: 0, previousPageX: 0, previousPageY: 0 };
  const touchBank = [{ ...touch, currentTimeStamp: time }];
  return {
    nativeEvent: {},
    touchHistory: {
      touchBank,
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    },
  };
}
