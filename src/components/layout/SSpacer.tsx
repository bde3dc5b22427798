import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SPACING } from '@/customization/theme';

interface SSpacerProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const SSpacer = memo(({ size = SPACING.SPACING6, style }: SSpacerProps) => (
  <View style={[{ height: size, alignSelf: 'stretch' }, style]} />
));
