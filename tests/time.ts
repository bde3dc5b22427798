import { act, waitFor } from '@testing-library/react-native';

/** Moves the fake clock on, and lets the app render what comes of it. */
export const pass = (time = 1_000) => act(() => jest.advanceTimersByTimeAsync(time));

/** For a chain in which each step is started by a render: one leap would end before the next timer is set. */
export async function passInSteps(time: number) {
  for (let passed = 0; passed < time; passed += 100) await pass(100);
}

/** For what comes in real time. The library's own patience of a second ends too soon on a busy machine. */
export const eventually = (check: () => void) => waitFor(check, { timeout: 60_000 });
