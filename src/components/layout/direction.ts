import { I18nManager, Platform, StyleSheet } from 'react-native';

export const directionStyle = StyleSheet.create({
  /** A phone set to Arabic or Hebrew would mirror places, but neither drags nor taps. A browser mirrors nothing. */
  leftToRight: Platform.OS === 'web' ? {} : { direction: 'ltr' },
  turned: { transform: [{ scaleX: -1 }] },
});

/** For a drawing that points to one side of its surroundings: it turns when these are mirrored. */
export const turnWithLayout = () => I18nManager.isRTL && directionStyle.turned;
