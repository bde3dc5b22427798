import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What follows the rows of a list, with room to scroll them clear of the main tab bar. */
export const ListEnd = ({ children }: { children?: ReactNode }) => <View style={styles.end}>{children}</View>;

const styles = StyleSheet.create({ end: { paddingBottom: 100 } });
