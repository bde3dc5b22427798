import { G, Path } from '@/platform/media/svg';
import { Card } from '../Card';
import { ideogram, letterA } from '../letters';
import { makeDrawing } from '../makeDrawing';
import { bar, blob } from '../shapes';

export const GameplayOpenQuestion = makeDrawing(275, 296, ([white, , light, , dark]) => (
  <>
    <Path fill={dark} d={blob([92, 82, 150, 70, 206, 100, 216, 168, 170, 222, 104, 216, 66, 172, 64, 116])} />
    <G transform="rotate(-20 90 98)">
      <Card x={60} y={63} width={60} height={70} fill={light} line={dark} />
      <Path fill={dark} d={letterA(90, 94, 34)} />
    </G>
    <G transform="rotate(30 184 100)">
      <Card x={154} y={65} width={60} height={70} fill={light} line={dark} />
      <Path fill={dark} d={ideogram(184, 96, 36)} />
    </G>
    <G transform="rotate(7 137 161.5)">
      <Card x={27.5} y={136} width={219} height={51} fill={white} line={dark} />
      <Path fill={dark} d={bar(48, 152, 48, 172, 3) + bar(44, 152, 52, 152, 3) + bar(44, 172, 52, 172, 3)} />
    </G>
  </>
));
