import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UText } from '@/components/text/UText';
import { BLACK, TRUE_BLACK, WHITE } from '@/customization/Color';
import { CORNERS, SPACING } from '@/customization/theme';

/** `bright` is for dark backgrounds. */
export type ColorType = 'bright' | 'dark';

interface UDataBoxProps {
  label: string;
  value: string;
  colorType?: ColorType;
  style?: StyleProp<ViewStyle>;
}

export function UDataBox({ label, value, colorType, style }: UDataBoxProps) {
  const isBright = colorType === 'bright';
  const color = isBright ? WHITE : BLACK;
  return (
    <View style={[styles.box, isBright ? styles.bright : styles.dark, style]}>
      <UText typo="CAPTION" color={color}>
        {label}
      </UText>
      <UText typo="H4_STRONG" color={color}>
        {value}
      </UText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'space-between', padding: SPACING.SPACING3, borderRadius: CORNERS.CORNER2 },
  bright: { backgroundColor: WHITE.hexString(0.1) },
  dark: { backgroundColor: TRUE_BLACK.hexString(0.05) },
});
