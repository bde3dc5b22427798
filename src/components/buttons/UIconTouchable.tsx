import {
  type Animated,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import type { Color } from '@/customization/Color';
import { browserStyle, hitArea } from '../browserStyle';
import type { IconName } from '../pictures/UAnimatedSvg';
import { UIcon } from '../pictures/UIcon';

interface UIconTouchableProps {
  name?: IconName;
  /** Accessibility label. */
  label: string;
  size?: number;
  color?: Color;
  onPress?: (event: GestureResponderEvent) => unknown;
  disabled?: boolean;
  /** By how much the touch area is larger than the icon, on every side. */
  hitSlop?: number;
  animatedValue?: Animated.Value;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

export const UIconTouchable = ({
  label,
  onPress,
  disabled,
  hitSlop,
  testId,
  style,
  ...icon
}: UIconTouchableProps) => (
  <Pressable
    role="button"
    aria-label={label}
    testID={testId}
    disabled={disabled}
    hitSlop={hitSlop}
    onPress={onPress}
    style={({ pressed }) => [browserStyle.pressable, hitArea(hitSlop), style, pressed && styles.pressed]}
  >
    <UIcon {...icon} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
