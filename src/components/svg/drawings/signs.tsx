import { Path } from '@/platform/media/svg';
import { ideogram, letterA } from '../letters';
import { makeDrawing } from '../makeDrawing';
import { arc, bar, curvedArrow, disc, polar, ring, shape, star } from '../shapes';

export const ArrowRtlUp = makeDrawing(32, 32, ([color]) => (
  <Path fill={color} d={curvedArrow(27, 8, 18, 90, 180, 3)} />
));

const DOT_PAIRS = Array.from({ length: 7 }, (_, i) => {
  const angle = (i * 360) / 7 - 90;
  return disc(...polar(16, 16, 11.6, angle), 1) + disc(...polar(16, 16, 11.6, angle + 22), 1.319);
}).join('');

export const ButtonFeedback = makeDrawing(32, 32, ([color]) => <Path fill={color} d={DOT_PAIRS} />);

export const UndefinedSvg = makeDrawing(50, 50, () => (
  <>
    <Path fill="#F4F5F5" d={disc(25, 25, 22)} />
    <Path fill="#B3B5B8" d={ring(25, 25, 11, 9) + bar(18.3, 18.3, 31.7, 31.7, 2)} />
  </>
));

export const PlaceholderAvatar = makeDrawing(32, 32, ([background, person]) => (
  <>
    <Path fill={background} d={disc(16, 16, 16)} />
    <Path fill={person} d={disc(16, 12.5, 5.5)} />
    <Path fill={person} d="M5.2 27.8C5.6 22.6 10.2 20 16 20S26.4 22.6 26.8 27.8A16 16 0 0 1 5.2 27.8Z" />
  </>
));

export const TranslateLoader = makeDrawing(135, 135, ([arrows, sign]) => (
  <>
    <Path
      fill={arrows}
      d={curvedArrow(67.5, 67.5, 57, 200, 340, 7) + curvedArrow(67.5, 67.5, 57, 20, 160, 7)}
    />
    <Path fill={sign} d={ideogram(53, 56, 36, 6) + letterA(84, 82, 36, 6)} />
  </>
));

export const ExpertAvatarDecoration = makeDrawing(54, 54, ([circle, mark]) => (
  <>
    <Path fill={circle} d={arc(27, 27, 26, 66, 384, 2)} />
    <Path fill={mark} d={shape(star(45.4, 46, 7.5))} />
  </>
));
