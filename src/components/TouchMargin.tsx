import { Platform, View } from 'react-native';

/** Stands in a pressable beside its `hitSlop`, of which a browser takes no notice, and widens it there as much. */
export const TouchMargin = ({ size }: { size: number }) =>
  Platform.OS === 'web' && (
    <View style={{ position: 'absolute', top: -size, right: -size, bottom: -size, left: -size }} />
  );
