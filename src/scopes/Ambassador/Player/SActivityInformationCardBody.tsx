import { StyleSheet, View } from 'react-native';
import { UText } from '@/components/text/UText';
import { SPACING } from '@/customization/theme';
import { type ProgressDay, UActivityProgressTrack } from './UActivityProgressTrack';

export interface CardBodyProps {
  activityProgressLabel: string;
  calendar: readonly ProgressDay[];
  label: string;
  statisticsLabel: string;
  masteryRateLabel: string;
  masteryPercentage: string;
  correctAnswerRateLabel: string;
  correctAnswerPercentage: string;
}

const Rate = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.rate}>
    <UText typo="CAPTION">{label}</UText>
    <UText typo="BODY1_STRONG">{value}</UText>
  </View>
);

export const SActivityInformationCardBody = (card: CardBodyProps) => (
  <View style={styles.body}>
    <UActivityProgressTrack title={card.activityProgressLabel} items={card.calendar} label={card.label} />
    <View style={styles.statistics}>
      <UText typo="BODY2">{card.statisticsLabel}</UText>
      <View style={styles.rates}>
        <Rate label={card.masteryRateLabel} value={card.masteryPercentage} />
        <Rate label={card.correctAnswerRateLabel} value={card.correctAnswerPercentage} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: SPACING.SPACING3, paddingTop: SPACING.SPACING3 },
  statistics: { gap: SPACING.SPACING1, paddingHorizontal: SPACING.SPACING3 },
  rates: { flexDirection: 'row', gap: SPACING.SPACING2 },
  rate: { flex: 1, justifyContent: 'space-between' },
});
