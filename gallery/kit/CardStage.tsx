import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { COLORS } from '@/customization/theme';
import { Stage } from './Stage';

interface CardStageProps {
  /** What each button does, by its label. */
  buttons: Record<string, () => void>;
  children: ReactNode;
}

/** The room that the cards of a battle's bonus round have, over the story's buttons. */
export const CardStage = ({ buttons, children }: CardStageProps) => (
  <Stage background={COLORS.CORE_GREY}>
    <View style={styles.box}>{children}</View>
    {Object.entries(buttons).map(([label, onPress]) => (
      <SButton key={label} content={label} onPress={() => onPress()} />
    ))}
  </Stage>
);

const styles = StyleSheet.create({ box: { height: '55%' } });
