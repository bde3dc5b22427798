import { act, render, screen } from '@testing-library/react-native';
import { UAvatar } from './UAvatar';

/** Whether anything still moves a moment later. */
async function isMoving() {
  await act(() => jest.advanceTimersByTimeAsync(50));
  return jest.getTimerCount() > 0;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the badge of a favourite moves when the player becomes one, not when it is first drawn', async () => {
  await render(<UAvatar isFav />);
  expect(await isMoving()).toBe(false);
  await screen.rerender(<UAvatar />);
  expect(await isMoving()).toBe(true);
});
