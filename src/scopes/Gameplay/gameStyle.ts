import { Platform, StyleSheet } from 'react-native';

export const gameStyle = StyleSheet.create({
  /** A phone set to Arabic or Hebrew would mirror places, but neither drags nor taps. A browser mirrors nothing. */
  leftToRight: Platform.OS === 'web' ? {} : { direction: 'ltr' },
});
