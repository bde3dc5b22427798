import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, CORNERS, ELEVATION, SPACING } from '@/customization/theme';

interface SContainerProps {
  type?: Exclude<keyof typeof styles, 'container'>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  children?: ReactNode;
}

/** The white card that groups content. */
export const SContainer = ({ type = 'standard', style, testId, children }: SContainerProps) => (
  <View testID={testId} style={[styles.container, styles[type], style]}>
    {children}
  </View>
);

const flat = { borderRadius: CORNERS.CORNER2, ...ELEVATION.ELEVATION_MEDIUM };
const raised = { borderRadius: CORNERS.CORNER3, ...ELEVATION.ELEVATION_CARD_IDLE };

const styles = StyleSheet.create({
  container: {
    marginHorizontal: SPACING.SPACING4,
    marginTop: SPACING.SPACING4,
    backgroundColor: COLORS.CORE_WHITE,
  },
  standard: { ...flat, paddingVertical: SPACING.SPACING5 },
  compact: flat,
  card: {
    ...ELEVATION.ELEVATION_NEUTRAL,
    borderRadius: CORNERS.CORNER4,
    paddingVertical: SPACING.SPACING7,
    marginTop: 0,
  },
  carousselCard: { ...ELEVATION.ELEVATION_MEDIUM, borderRadius: CORNERS.CORNER4, paddingVertical: 0 },
  actionCard: { ...raised, height: 252 },
  systemCard: { ...raised, height: 140 },
});
