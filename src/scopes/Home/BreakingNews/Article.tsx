import { StyleSheet, View } from 'react-native';
import { Headline } from '@/components/text/Headline';
import { LinkedText } from '@/components/text/LinkedText';
import { UText } from '@/components/text/UText';
import { SECONDARY_GREY } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { t } from '@/i18n';
import type { Activity } from '@/store/records/activity';
import { formatNewsDate } from '../newsDate';

const CLOSE_BUTTON = 44;

export const Article = ({ activity }: { activity: Activity }) => (
  <View style={styles.article}>
    <UText typo="BODY2_STRONG" color={SECONDARY_GREY}>
      {t('common:breaking.name')}
    </UText>
    <Headline role="heading" margins={2 * SPACING.SPACING5 + CLOSE_BUTTON} style={styles.headline}>
      {activity.name}
    </Headline>
    <UText typo="CAPTION" color={SECONDARY_GREY} style={styles.date}>
      {formatNewsDate(activity.startDate)}
    </UText>
    <LinkedText typo="BODY1_STRONG" style={styles.description}>
      {activity.description}
    </LinkedText>
    <LinkedText>{activity.breakingNewsCard?.text}</LinkedText>
  </View>
);

const styles = StyleSheet.create({
  article: { padding: SPACING.SPACING5, gap: SPACING.SPACING2 },
  headline: { marginRight: CLOSE_BUTTON },
  date: { marginTop: SPACING.SPACING1, marginBottom: SPACING.SPACING7 },
  description: { marginBottom: SPACING.SPACING2 },
});
