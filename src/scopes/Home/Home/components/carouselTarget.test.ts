import { getCarouselTarget } from './carouselTarget';

test.each([
  [0, -0.1, 0],
  [0, -0.15, 1],
  [1, 0.15, 1],
  [1, 0.16, 0],
  [0, -2.1, 2],
  [0, -2.3, 3],
  [4, 1.2, 2],
  [0, 0.9, 0],
  [4, -0.9, 4],
  [7, 0.2, 4],
])('of five cards, a drag from card %i by %d steps settles on card %i', (current, steps, target) => {
  expect(getCarouselTarget(current, steps, 5)).toBe(target);
});
