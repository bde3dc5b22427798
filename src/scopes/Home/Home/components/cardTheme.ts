import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SPACING } from '@/customization/theme';

export interface CardProps {
  /** Of the frame; a carousel gives its cards their width and margins. */
  style?: StyleProp<ViewStyle>;
}

export const cardStyle = StyleSheet.create({
  fill: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  /** A text beside something else, which gets shorter when the room is short. */
  yielding: { flexShrink: 1 },
  inset: { paddingHorizontal: SPACING.SPACING5 },
});
