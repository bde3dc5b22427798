import { G, Path } from '@/platform/media/svg';
import { ICONS, type IconName } from './icons.generated';

interface GlyphProps {
  name: IconName;
  /** The centre. */
  x: number;
  y: number;
  size: number;
  fill?: string;
  turn?: number;
}

/** An icon as a part of a drawing. */
export const Glyph = ({ name, x, y, size, fill, turn = 0 }: GlyphProps) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${size / 32}) translate(-16 -16)`}>
    <Path fill={fill} fillRule="evenodd" d={ICONS[name].svg.props.d} />
  </G>
);
