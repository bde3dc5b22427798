import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { browserStyle } from './browserStyle';
import { TouchMargin } from './TouchMargin';
import { UIcon, type UIconProps } from './UIcon';

export interface UIconTouchableProps extends UIconProps {
  /** Read aloud, for there is no text. */
  label: string;
  onPress?: (event: GestureResponderEvent) => unknown;
  disabled?: boolean;
  /** How far beyond the icon a press still counts, on every side. */
  hitSlop?: number;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

export const UIconTouchable = ({
  label,
  onPress,
  disabled = false,
  hitSlop = 0,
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
    style={({ pressed }) => [browserStyle.pressable, style, pressed && styles.pressed]}
  >
    <TouchMargin size={hitSlop} />
    <UIcon {...icon} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
