import { Svg, type SvgProps } from 'react-native-svg';

export {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  type PathProps,
  Rect,
  Stop,
  Svg,
  type SvgProps,
} from 'react-native-svg';

/** Called as a function, not rendered. */
export const drawSvg = (props: SvgProps) => <Svg {...props} />;
