import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SContainer } from '@/components/layout/SContainer';
import { UText } from '@/components/text/UText';
import type { Color } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { getExplanation } from '@/scopes/Gameplay/answer/answerRows';
import { AnswerMedia } from '@/scopes/Gameplay/answer/media/AnswerMedia';
import { getRules } from '@/store/gameplayRules';
import type { Content } from '@/store/records/content';
import type { Plain } from '@/store/records/toPlain';

/** The right answer to each content, with its explanation. */
export const AnswerCards = memo(
  ({ contents, color }: { contents: readonly Plain<Content>[]; color: Color }) =>
    contents.map((content, index) => (
      <View key={index} style={styles.item}>
        <UText typo="BODY1_STRONG" align="center" color={color.getContrastColor()} style={styles.position}>
          {`${index + 1}/${contents.length}`}
        </UText>
        <SContainer type="carousselCard" style={styles.card}>
          {getRules(content.gameplayId)?.kind === 'question' && (
            <AnswerMedia content={content} color={color} isInCard />
          )}
          <UText style={styles.explanation}>{getExplanation(content)}</UText>
        </SContainer>
      </View>
    )),
);

const styles = StyleSheet.create({
  item: { marginBottom: SPACING.SPACING6 },
  position: { opacity: 0.6 },
  card: { overflow: 'hidden' },
  explanation: { padding: SPACING.SPACING5, paddingBottom: SPACING.SPACING7 },
});
