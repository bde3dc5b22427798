import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface QuestionScrollProps {
  padding: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Centres a question in a box of a fixed height; one that is too long for it can be scrolled. */
export const QuestionScroll = ({ padding, children }: QuestionScrollProps) => (
  <ScrollView
    contentContainerStyle={[styles.content, padding]}
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="always"
    persistentScrollbar
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } });
