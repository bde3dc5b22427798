import type { ReactNode } from 'react';
import { G, Path } from '@/platform/media/svg';
import { Card } from '../Card';
import { Glyph } from '../Glyph';
import { makeDrawing } from '../makeDrawing';
import {
  arc,
  bar,
  blob,
  box,
  crescent,
  dashedArc,
  disc,
  outline,
  polar,
  question,
  ring,
  shape,
  star,
} from '../shapes';

const PIECE = [
  0, 0, 4, 15, 0, 2, 12, -10, 5, 26, -10, 5, 23, 0, 2, 38, 0, 4, 38, 15, 2, 48, 12, 5, 48, 26, 5, 38, 23, 2,
  38, 38, 4, 23, 38, 2, 26, 28, 5, 12, 28, 5, 15, 38, 2, 0, 38, 4, 0, 23, 2, 10, 26, 5, 10, 12, 5, 0, 15, 2,
];

interface PieceProps {
  at: string;
  fill?: string;
  line?: string;
  children: ReactNode;
}

/** A puzzle piece; the middle of its picture is at 24, 14. */
const Piece = ({ at, fill, line, children }: PieceProps) => (
  <G transform={at}>
    <Path fill={line} d={shape(PIECE, 2)} transform="translate(1 3)" />
    <Path fill={fill} d={shape(PIECE)} />
    <Path fill={line} d={outline(PIECE, 2, 1)} />
    {children}
  </G>
);

const rays = [0, 45, 90, 135, 180, 225, 270, 315]
  .map(angle => bar(...polar(24, 14, 9, angle), ...polar(24, 14, 11, angle), 2.5))
  .join('');

export const Onboarding3 = makeDrawing(320, 290, ([white, , light, medium, dark]) => (
  <>
    <Path fill={dark} d={blob([78, 74, 146, 42, 226, 62, 270, 122, 256, 200, 196, 240, 108, 230, 56, 156])} />
    <Path
      fill={medium}
      d={
        disc(114, 148, 6) +
        dashedArc(94, 148, 20, 24, 180, 4) +
        dashedArc(173, 148, 103, 200, 288, 4) +
        arc(173, 148, 103, 311, 314, 4) +
        dashedArc(224, 148, 50, 41, 84, 4) +
        disc(233, 205, 6)
      }
    />
    <G transform="translate(-4 -6) rotate(-20 108 96)">
      <Card x={58} y={50} width={100} height={92.437} fill={medium} line={dark} />
      <Path fill={light} d="M116 74L148 131H76Z" />
      <Path fill={dark} d="M116 74L148 131H109L118 112L110 102L119 90Z" />
      <Path fill={dark} d={disc(82, 76, 12)} />
      <Path fill={light} d={crescent(82, 76, 12)} />
    </G>
    <Path fill={dark} d={question(232, 20, 8, 6)} />
    <Piece at="translate(186 62) rotate(-12)" fill={medium} line={dark}>
      <Path fill={light} d={disc(24, 14, 6) + rays} />
    </Piece>
    <Piece at="translate(246 74) rotate(14)" fill={medium} line={dark}>
      <Path fill={light} d={disc(19, 20, 4) + bar(21.5, 8, 21.5, 20, 3) + bar(21.5, 8, 29, 11, 4)} />
    </Piece>
    <Piece at="translate(192 120) rotate(8)" fill={medium} line={dark}>
      <Glyph name="favorite" x={24} y={14} size={20} fill={light} />
    </Piece>
    <Piece at="translate(246 136) rotate(-8)" fill={medium} line={dark}>
      <G transform="rotate(40 24 14)">
        <Path fill={light} d={shape(box(12.5, 6.5, 23, 15, 4))} />
        <Path fill={dark} d={disc(18, 14, 1.8) + disc(24, 14, 1.8) + disc(30, 14, 1.8)} />
      </G>
    </Piece>
    <G transform="rotate(45 160.4 196.6)">
      <Path fill={dark} d={bar(160.4, 246, 160.4, 286, 23) + ring(160.4, 196.6, 48, 28)} />
      <Path fill={white} d={bar(160.4, 240, 160.4, 286, 17) + ring(160.4, 196.6, 45.6, 30.5)} />
      <Path
        fill={light}
        d={
          arc(160.4, 196.6, 42.6, 20, 150, 6) +
          bar(165, 252, 165, 286, 5) +
          arc(160.4, 196.6, 21, 190, 250, 4)
        }
      />
    </G>
    <Path
      fill={light}
      d={
        shape(star(36, 136, 12, 4, 0.36, 0.06)) +
        shape(star(55, 156, 9, 4, 0.36, 0.06)) +
        shape(star(32, 164, 6, 4, 0.36, 0.06))
      }
    />
  </>
));
