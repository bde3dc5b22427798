import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, SPACING } from '@/customization/theme';
import { QuestionScroll } from './QuestionScroll';

export const QUESTION_HEIGHT = 119;

interface UGameQuestionContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const UGameQuestionContainer = ({ children, style }: UGameQuestionContainerProps) => (
  <View style={[styles.box, style]}>
    <QuestionScroll padding={styles.padding}>{children}</QuestionScroll>
  </View>
);

const styles = StyleSheet.create({
  box: { height: QUESTION_HEIGHT, alignSelf: 'stretch', backgroundColor: COLORS.CORE_WHITE },
  padding: { paddingTop: 18, paddingHorizontal: SPACING.SPACING5, paddingBottom: 22 },
});
