import { G, Path } from '@/platform/media/svg';
import { Card } from '../Card';
import { makeDrawing } from '../makeDrawing';
import { bar, blob, box, burst, shape } from '../shapes';

export const GameplaySmcq = makeDrawing(275, 296, ([white, , light, medium, dark]) => (
  <G transform="translate(6 -3)">
    <Path fill={dark} d={blob([62, 84, 134, 62, 214, 72, 246, 128, 232, 196, 166, 222, 84, 226, 34, 164])} />
    <Card x={52} y={140} width={175} height={43} fill={medium} line={dark} />
    <Card x={22} y={104} width={194} height={58} fill={white} shade={light} line={dark} />
    <Path fill={dark} d={shape(box(29, 148, 142, 7, 3.5))} />
    <G transform="translate(190 131) rotate(20)">
      <Path
        fill={dark}
        d={shape([
          -10, -17, 2, 10, -17, 2, 10, -9, 4, 3, 0, 2, 10, 9, 4, 10, 17, 2, -10, 17, 2, -10, 9, 4, -3, 0, 2,
          -10, -9, 4,
        ])}
      />
      <Path fill={dark} d={bar(-11, -17, 11, -17, 4.5) + bar(-11, 17, 11, 17, 4.5)} />
      <Path fill={white} d="M-6 -12.6H6L3.6 -8H-3.6ZM0 2.7L5.4 9H-5.4Z" />
    </G>
    <Path fill={medium} d={burst(216, 104, -45)} />
  </G>
));
