import { getDoubleTapTime } from './doubleTapTime';

test('a clock that is put back does not lengthen the time', () => {
  jest.useFakeTimers();
  window.dispatchEvent(new Event('pointerup'));
  jest.setSystemTime(Date.now() - 3_600_000);
  expect(getDoubleTapTime()).toBe(300);
});
