import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PictureProps } from '@/platform/contracts';
import { UAvatar } from './UAvatar';

jest.mock('@/platform/media/Picture', () => {
  const { View } = jest.requireActual('react-native');
  return { Picture: (props: PictureProps) => <View {...props} testID="PICTURE" /> };
});
jest.mock('../pictures/USvg', () => {
  const { Text } = jest.requireActual('react-native');
  return { USvg: ({ image }: { image: string }) => <Text>{image}</Text> };
});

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

test('the placeholder stands for a picture that cannot be had, until there is another one', async () => {
  const findPlaceholder = () => screen.queryByText('placeholder-avatar');
  await render(<UAvatar image="https://pictures.example/lost.png" />);
  expect(findPlaceholder()).toBeNull();
  await fireEvent(screen.getByTestId('PICTURE'), 'error');
  expect(findPlaceholder()).toBeOnTheScreen();
  await screen.rerender(<UAvatar image="https://pictures.example/new.png" />);
  expect(findPlaceholder()).toBeNull();
});
