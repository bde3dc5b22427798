import { act } from '@testing-library/react-native';

/** Moves the fake clock on, and lets the app render what comes of it. */
export const pass = (time = 1_000) => act(() => jest.advanceTimersByTimeAsync(time));
