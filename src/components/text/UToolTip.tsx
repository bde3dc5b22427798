import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Color } from '@/customization/Color';
import { CORNERS, ELEVATION, SPACING } from '@/customization/theme';
import { UText } from './UText';

interface UToolTipProps {
  text: string;
  color: Color;
  style?: StyleProp<ViewStyle>;
}

export const UToolTip = ({ text, color, style }: UToolTipProps) => (
  <View style={[styles.bubble, { backgroundColor: color.hexString() }, style]}>
    <UText typo="BODY2" color={color.getContrastColor()}>
      {text}
    </UText>
    <View style={[styles.pointer, { borderTopColor: color.hexString() }]} />
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    ...ELEVATION.ELEVATION_CARD_IDLE,
    paddingVertical: SPACING.SPACING2,
    paddingHorizontal: SPACING.SPACING4,
    borderRadius: CORNERS.CORNER2,
  },
  /** A triangle. */
  pointer: {
    position: 'absolute',
    right: 46,
    bottom: -7,
    width: 0,
    height: 0,
    borderTopWidth: 10,
    borderRightWidth: 5,
    borderLeftWidth: 5,
    borderRightColor: 'transparent',
    borderLeftColor: 'transparent',
  },
});
