import { Path } from '@/platform/media/svg';
import { makeDrawing } from '../makeDrawing';
import { outline, shape, star } from '../shapes';

const scoreStar = (outer: string, inner: string) =>
  makeDrawing(25, 25, () => (
    <>
      <Path fill={outer} d={shape(star(12.5, 13.4, 12.5))} />
      <Path fill={inner} d={shape(star(12.5, 13.4, 7.6))} />
    </>
  ));

export const StarScoreEmpty = scoreStar('#DEDEDE', '#FFF');
export const StarScoreFull = scoreStar('#F9D889', '#FFEF7E');

const INDICATOR = star(16, 17.2, 15.5, 5, 0.52, 0.16);

export const SuccessIndicatorHollow = makeDrawing(32, 32, ([color]) => (
  <Path fill={color} d={outline(INDICATOR, 0, 2)} />
));
export const SuccessIndicatorFull = makeDrawing(32, 32, ([color]) => (
  <Path fill={color} d={shape(INDICATOR)} />
));
