import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gradient } from '@/components/layout/Gradient';

interface SOverlayProps {
  zIndex?: number;
  style?: StyleProp<ViewStyle>;
}

const DARK = 'rgba(0, 0, 0, 0.8)';

export const SOverlay = memo(({ zIndex, style }: SOverlayProps) => (
  <Gradient
    colors={[DARK, DARK, 'rgba(0, 0, 0, 0)']}
    locations={[0, 0.6, 1]}
    style={[styles.overlay, { zIndex }, style]}
  />
));

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, opacity: 0.8 } });
