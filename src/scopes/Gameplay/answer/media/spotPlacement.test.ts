import { getPictureTop, placeLabel } from './spotPlacement';

test.each([
  ['in the middle', 200, -110],
  ['near the top', 50, 0],
  ['near the foot', 350, -220],
])('a thumbnail shows a spot %s of a picture 400 high', (_, spotY, top) => {
  expect(getPictureTop(spotY, 400)).toBe(top);
});

test.each([
  ['under the circle', { x: 150, y: 100 }, { left: 80, top: 130 }],
  ['clear of the left edge', { x: 20, y: 100 }, { left: 30, top: 130 }],
  ['clear of the right edge', { x: 290, y: 100 }, { left: 130, top: 130 }],
  ['above a circle near the foot', { x: 150, y: 240 }, { left: 80, bottom: 190 }],
  ['on the picture for a circle below it', { x: 150, y: 500 }, { left: 80, bottom: 10 }],
  ['across the picture if it is long', { x: 150, y: 200 }, { left: 30, top: 230, width: 240 }, 180],
  [
    'above if it is long and the circle is low',
    { x: 20, y: 250 },
    { left: 30, bottom: 180, width: 240 },
    230,
  ],
])('the answer stands %s', (_, centre, place, labelHeight = 60) => {
  const size = { width: 300, height: 400 };
  expect(placeLabel(centre, 40, size, labelHeight)).toEqual({ width: 140, ...place });
});
