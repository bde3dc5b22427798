import { Defs, LinearGradient, Path, Stop } from '@/platform/media/svg';
import { makeDrawing } from '../makeDrawing';
import { box, outline, polar, shape } from '../shapes';

const TRAIL = box(0, 0, 210, 599, 105);

export const OrderingCardTrail = makeDrawing(210, 558, () => (
  <>
    <Defs>
      <LinearGradient id="trail-a" x1="50%" y1="0%" x2="50%" y2="93.214%">
        <Stop offset="0%" stopColor="#FFF" stopOpacity={0.3} />
        <Stop offset="100%" stopColor="#FFF" stopOpacity={0} />
      </LinearGradient>
      <LinearGradient id="trail-b" x1="50%" y1="0%" x2="50%" y2="90.295%">
        <Stop offset="0%" stopColor="#FFF" stopOpacity={0.8} />
        <Stop offset="89.337%" stopColor="#FFF" stopOpacity={0} />
      </LinearGradient>
    </Defs>
    <Path fill="url(#trail-a)" d={shape(TRAIL)} />
    <Path fill="url(#trail-b)" d={outline(TRAIL, 0, 3)} />
  </>
));

export const LeaderboardBanner = makeDrawing(115, 229, ([color]) => (
  <Path fill={color} d="M0 0H115V197.139L57.5 229L0 197.139Z" />
));

export const SpeechBubbleEndPoint = makeDrawing(14, 10, () => (
  <Path
    fill="#FFFFFF"
    d="M5.2 -2H16V9.1C11 9.9 5 10.2 0.5 9.8C3.6 7.6 5.2 4 5.2 -2Z"
    transform="rotate(6 7.350288 5.167354)"
  />
));

const RAYS = Array.from({ length: 12 }, (_, i) => {
  const [near, edge] = [polar(320.5, 320.5, 40, i * 30), 320.5];
  const halfAngle = (Math.asin(25.5 / edge) * 180) / Math.PI;
  return `M${near}L${polar(320.5, 320.5, edge, i * 30 - halfAngle)}L${polar(320.5, 320.5, edge, i * 30 + halfAngle)}Z`;
}).join('');

export const CelebrationRay = makeDrawing(641, 641, () => <Path fill="#FFFFFF" opacity={0.3} d={RAYS} />);

export const Rectangle = makeDrawing(153, 98, ([color = '#EFE8EC']) => (
  <Path fill={color} d="M0 0H145A8 8 0 0 1 153 8V98C146 40 66 30 0 0Z" />
));

export const RoundedEdge = makeDrawing(
  343,
  30,
  () => <Path fill="#FFFFFF" d="M0 0C90 20 215 28 343 28V30H0Z" />,
  { preserveAspectRatio: 'none' },
);
