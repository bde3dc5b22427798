import { G, Path } from '@/platform/media/svg';
import { makeDrawing } from '../makeDrawing';
import { arc, bar, blob, box, burst, disc, outline, shape } from '../shapes';

const BELL = [-20, -32, 20, 20, -32, 20, 21, 8, 16, 35, 25, 5, -35, 25, 5, -21, 8, 16];

export const Notifications = makeDrawing(320, 290, ([white, pale, light, medium, dark]) => (
  <>
    <Path fill={dark} d={blob([76, 96, 134, 50, 200, 58, 232, 128, 242, 200, 190, 250, 104, 244, 56, 174])} />
    <G transform="translate(107 54)">
      <Path fill={dark} d={shape(box(0, 0, 110, 187, 8))} />
      <Path fill={medium} d={shape(box(6, 5, 98, 176, 4))} />
      <Path fill={dark} d={shape(box(41, 13, 29, 6, 3))} />
    </G>
    <G transform="translate(226 96) rotate(-20)">
      <Path fill={dark} d={disc(0, 30, 8) + disc(0, -33, 7)} />
      <Path fill={medium} d={shape(BELL)} />
      <Path fill={light} d={bar(-11, -14, -13, 6)} />
      <Path fill={dark} d={outline(BELL)} />
    </G>
    <Path fill={dark} d={arc(238, 124, 20, 15, 75) + arc(238, 124, 32, 20, 70) + arc(238, 124, 44, 24, 66)} />
    <G transform="translate(36 125)">
      <Path fill={dark} d={shape(box(0, 0, 146, 58, 4)) + shape(box(3, 3, 146, 58, 4))} />
      <Path fill={white} d={shape(box(3, 3, 140, 51, 2))} />
      <Path fill={light} d="M143 24V52a2 2 0 0 1-2 2H74C112 52 134 46 143 24Z" />
      <Path fill={light} d={disc(28.5, 28.5, 20.5)} />
      <Path fill={medium} d={disc(28.5, 21, 11.5) + disc(19, 27, 3)} />
      <Path fill={medium} d="M13 42C16 38 22 36.5 28.5 36.5S41 38 44 42A20.5 20.5 0 0 1 13 42Z" />
      <Path fill={pale} d={bar(28.5, 34, 28.5, 39, 8) + disc(38, 27, 3)} />
      <Path fill={white} d={shape([20, 17, 5, 37, 17, 5, 37, 37, 8.4, 20, 37, 8.4])} />
      <Path
        fill={medium}
        d="M19 24C26 24 31 21 33 17C34 20 36 23 38.5 23C39 12 33 9 28.5 9.5C22 9.5 18 14 19 24Z"
      />
      <Path fill={light} d={arc(28.5, 21, 8, 215, 260, 2)} />
      <Path
        fill={dark}
        d={shape(box(23, 25, 3, 4, 1)) + shape(box(31, 25, 3, 4, 1)) + arc(28.5, 30, 3.6, 15, 165, 1.6)}
      />
      <Path fill={dark} d={bar(63, 21, 118, 21) + bar(63, 34, 98, 34)} />
    </G>
    <Path fill={medium} d={burst(118, 66, -135, 27)} />
    <Path fill={medium} d={shape([79, 197, 7, 95, 197, 7, 92, 225, 4, 82, 225, 4]) + disc(87, 234, 6)} />
    <Path fill={light} d={bar(84, 204, 85, 213, 3)} />
  </>
));
