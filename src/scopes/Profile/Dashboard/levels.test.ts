import { findCentredLevel } from './levels';

test.each([
  [10, 4, 3],
  [10, 10, 8],
  [2, 2, 1],
  [1, 1, 0],
  [10, 0, 0],
])('of %i levels with %i acquired, the strip centres the one at %i', (count, acquired, centred) => {
  const levels = Array.from({ length: count }, (_, index) => ({ nbPoints: 100 * index }));
  expect(findCentredLevel(levels, levels[acquired - 1] ?? null)).toBe(centred);
});
