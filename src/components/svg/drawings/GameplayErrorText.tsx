import { G, Path } from '@/platform/media/svg';
import { Card } from '../Card';
import { makeDrawing } from '../makeDrawing';
import { bar, blob, box, burst, disc, shape } from '../shapes';

const WALL = [
  [152, 66, 68],
  [35, 124, 64],
  [179, 124, 63],
  [64, 182, 59],
  [131, 182, 87],
] as const;

export const GameplayErrorText = makeDrawing(275, 296, ([white, , , medium, dark]) => (
  <>
    <Path fill={dark} d={blob([92, 74, 150, 52, 208, 84, 222, 154, 178, 242, 108, 242, 58, 170, 58, 112])} />
    {WALL.map(([x, y, width]) => (
      <G key={`${x}-${y}`}>
        <Path fill={dark} d={shape(box(x, y + 2, width, 50), 2)} />
        <Card x={x} y={y} width={width} height={50} fill={medium} line={dark} />
      </G>
    ))}
    <G transform="rotate(21 139 146)">
      <Path fill={dark} d={shape(box(103, 122, 74, 56), 2)} />
      <Card x={102} y={118} width={74} height={56} fill={white} line={dark} />
      <Path fill={dark} d={disc(139, 146, 21)} />
      <Path fill={white} d={bar(139, 136, 139, 148, 6) + bar(139, 157, 139, 157, 7)} />
    </G>
    <Path fill={medium} d={burst(106, 110, -125)} />
  </>
));
