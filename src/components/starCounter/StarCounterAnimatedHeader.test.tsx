import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { rootReducer } from '@/store/rootReducer';
import { getNumStarsToAnimate } from '@/store/selectors/stars';
import { makeStore } from '../../../tests/makeStore';
import { pass } from '../../../tests/time';
import { BannerOutletContext } from '../banner/DialogBanner';
import { StarCounterAnimatedHeader } from './StarCounterAnimatedHeader';

jest.mock('@/utils/nativeDriver');

async function show(numStars: number, numStarsToAnimate: number, hasMessage = false) {
  const state = makeStore().getState();
  const store = legacy_createStore(rootReducer, {
    ...state,
    star: { ...state.star, numStars, numStarsToAnimate },
  });
  const draw = (isCovered: boolean) => (
    <BannerOutletContext value={{ banner: null, hasMessage: isCovered, borrow: () => () => {} }}>
      <Provider store={store}>
        <StarCounterAnimatedHeader />
      </Provider>
    </BannerOutletContext>
  );
  const { unmount, rerender } = await render(draw(hasMessage));
  return {
    unmount,
    closeMessage: () => rerender(draw(false)),
    unshown: () => getNumStarsToAnimate(store.getState()),
  };
}

const number = () => screen.getByText(/^\d+$/);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [3, 500],
  [12, 1000],
])(
  '%i new stars are counted once in %i ms, and the number shrinks back before the pill leaves',
  async (gain, time) => {
    const { unshown } = await show(120 + gain, gain);
    await pass(600);
    expect(number()).toHaveTextContent('120');
    await pass(100);
    await pass(time - 100);
    expect(number().parent).toHaveStyle({ transform: [{ scale: 1.2 }] });
    expect(unshown()).toBe(gain);
    await pass(150);
    expect(unshown()).toBe(0);
    await pass(150);
    expect(number()).toHaveTextContent(String(120 + gain));
    expect(number().parent).toHaveStyle({ transform: [{ scale: 1 }] });
    await pass(1200);
    await pass(200);
    expect(screen.toJSON()).toBeNull();
  },
);

test('a screen that is left before the count ends keeps the stars for the next counter', async () => {
  const { unmount, unshown } = await show(123, 3);
  await pass(600);
  await pass(200);
  await unmount();
  await pass(3000);
  expect(unshown()).toBe(3);
});

test('new stars wait until a message over them is gone', async () => {
  const { unshown, closeMessage } = await show(123, 3, true);
  await pass(4000);
  expect(screen.toJSON()).toBeNull();
  await closeMessage();
  await pass(600);
  expect(number()).toHaveTextContent('120');
  await pass(100);
  await pass(600);
  expect(unshown()).toBe(0);
});

test('without new stars nothing is drawn', async () => {
  await show(123, 0);
  expect(screen.toJSON()).toBeNull();
});
