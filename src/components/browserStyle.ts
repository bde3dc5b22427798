import { StyleSheet } from 'react-native';

/** What a browser does to a page's text and fields, and an app doesn't. Phones take no notice of these. */
export const browserStyle = StyleSheet.create({
  pressable: { cursor: 'pointer', userSelect: 'none' },
  /** A field shows its focus by itself. */
  field: { outlineWidth: 0 },
});
