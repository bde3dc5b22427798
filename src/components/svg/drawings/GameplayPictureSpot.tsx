import { G, Path } from '@/platform/media/svg';
import { Card } from '../Card';
import { makeDrawing } from '../makeDrawing';
import { blob, crescent, curvedArrow, disc, ring } from '../shapes';

export const GameplayPictureSpot = makeDrawing(275, 296, ([white, , light, medium, dark]) => (
  <G transform="translate(-8 -16)">
    <Path fill={dark} d={blob([84, 82, 152, 60, 226, 58, 274, 112, 268, 194, 208, 260, 106, 244, 44, 172])} />
    <G transform="rotate(-17 133.478 178.416)">
      <Card x={60.478} y={81.916} width={146} height={193} fill={medium} line={dark} />
      <Path fill={light} d="M160 165L196 260H94Z" />
      <Path fill={dark} d="M160 165L196 260H146L160 236L150 214L163 194Z" />
      <Path fill={light} d="M102 212L136 260H74Z" />
      <Path fill={dark} d="M102 212L136 260H96L107 246L99 234Z" />
    </G>
    <Path fill={dark} d={disc(94.583, 136.497, 19.72)} />
    <Path fill={light} d={crescent(94.583, 136.497, 19.72)} transform="rotate(-17 94.583 136.497)" />
    <Path fill={white} d={ring(179, 165, 40, 35) + ring(179, 165, 50, 47)} />
    <Path fill={white} d={curvedArrow(212, 96, 24, -30, 70)} />
  </G>
));
