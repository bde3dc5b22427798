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
