import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './Gradient';

/** The phones' library would measure the view, and render it again for its size. */
export function Gradient({ colors, locations, isSideways = false, style, ...view }: GradientProps) {
  const stops = colors.map((color, index) =>
    locations ? `${color} ${100 * (locations[index] ?? 1)}%` : color,
  );
  const backgroundImage = `linear-gradient(to ${isSideways ? 'right' : 'bottom'}, ${stops})`;
  // The toolkit's types know only what a phone can do.
  return <View {...view} style={[style, { backgroundImage } as ViewStyle]} />;
}
