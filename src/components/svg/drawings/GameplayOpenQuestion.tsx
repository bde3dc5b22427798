import { G, Path } from 'react-native-svg';
import { Card } from '../Card';
import { makeDrawing } from '../makeDrawing';
import { bar, blob } from '../shapes';

export const GameplayOpenQuestion = makeDrawing(275, 296, ([white, , light, , dark]) => (
  <>
    <Path fill={dark} d={blob([92, 82, 150, 70, 206, 100, 216, 168, 170, 222, 104, 216, 66, 172, 64, 116])} />
    <G transform="rotate(-20 90 98)">
      <Card x={60} y={63} width={60} height={70} fill={light} line={dark} />
      <Path fill={dark} d={bar(90, 79, 77, 113) + bar(90, 79, 103, 113) + bar(82, 102, 98, 102)} />
    </G>
    <G transform="rotate(30 184 100)">
      <Card x={154} y={65} width={60} height={70} fill={light} line={dark} />
      <Path
        fill={dark}
        d={bar(184, 77, 184, 82) + bar(168, 89, 200, 89) + bar(175, 91, 196, 119) + bar(193, 91, 172, 119)}
      />
    </G>
    <G transform="rotate(7 137 161.5)">
      <Card x={27.5} y={136} width={219} height={51} fill={white} line={dark} />
      <Path fill={dark} d={bar(48, 152, 48, 172, 3) + bar(44, 152, 52, 152, 3) + bar(44, 172, 52, 172, 3)} />
    </G>
  </>
));
