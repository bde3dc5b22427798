import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { STextTouchable } from '@/components/buttons/STextTouchable';
import { timing } from '@/components/motion/animations';
import { BLACK, WHITE } from '@/customization/Color';
import { PICTURE_SIZES } from '@/customization/pictureSizes';
import { ANIMATIONS, COLORS, SPACING } from '@/customization/theme';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { useChange } from '@/hooks/useChange';
import { t } from '@/i18n';
import { keyboard } from '@/platform/display/keyboard';
import { UMediaButton } from '../../UMediaButton';
import { FrontPicture } from '../frontMedia/FrontPicture';
import { VideoFirst } from '../frontMedia/VideoFirst';
import { SGameQuestion } from '../question/SGameQuestion';
import type { SPlayerProps } from '../SPlayerProps';
import { isRightAnswer } from './openQuestionRules';
import { UGameOpenQuestionFieldText } from './UGameOpenQuestionFieldText';
import { useAnswerPanel } from './useAnswerPanel';

const NO_ANSWER_OPACITY = 0.5;

/** A short answer, typed on a panel over the picture. */
export function SPlayerOpenQuestion(props: SPlayerProps) {
  const { content, disabled = false, hidden = false, explanation, buttonContent = '', onGamePlayed } = props;
  const row = content['Open Question'];
  const panel = useAnswerPanel(hidden, disabled);
  const [answerText, setAnswerText] = useState('');
  const [isSubmitted, setIsSubmitted] = useState(false);
  const hasAnswer = answerText !== '';
  const submitOpacity = useAnimatedValue(NO_ANSWER_OPACITY);
  useChange(hasAnswer, () =>
    timing(submitOpacity, hasAnswer ? 1 : NO_ANSWER_OPACITY, ANIMATIONS.ENTER_FAST_IN).start(),
  );

  const handleChangedText = (text: string) => {
    setAnswerText(text);
    panel.open();
  };
  const handleSubmit = () => {
    if (!hasAnswer || disabled) return;
    setIsSubmitted(true);
    keyboard.dismiss();
    const isRight = !!row?.answer && isRightAnswer(answerText, row.answer.data, !!row.perfectMode);
    onGamePlayed?.(isRight ? 100 : 0);
  };

  const answerPanel = (
    <Animated.View style={[styles.panel, { opacity: panel.opacity }]}>
      <View style={styles.fieldZone}>
        <UGameOpenQuestionFieldText
          placeholder={explanation}
          disabled={disabled}
          hidden={hidden}
          autoFocus={!hidden && !isSubmitted}
          onChangeText={handleChangedText}
          onSubmit={handleSubmit}
        />
      </View>
      <STextTouchable
        content={hidden ? '' : buttonContent}
        color={WHITE}
        disabled={disabled || !hasAnswer}
        onPress={handleSubmit}
        style={[styles.submit, { opacity: submitOpacity }]}
      />
    </Animated.View>
  );

  return (
    <VideoFirst {...props} front={row} style={styles.player}>
      {isReady => (
        <>
          <SGameQuestion
            content={row?.question?.data ?? ''}
            color={BLACK}
            disabled={disabled}
            playAnimation={isReady}
          />
          <View style={styles.pictureArea}>
            <FrontPicture front={row} {...PICTURE_SIZES.TALL} disabled={disabled} />
            {isReady && answerPanel}
            <UMediaButton
              icon="show"
              label={t('dailySerie:instruction_screen.item_alternate.gameplays_titles.open_question')}
              expanded={panel.isOpen}
              onButtonPress={panel.toggle}
              style={styles.show}
            />
          </View>
        </>
      )}
    </VideoFirst>
  );
}

const styles = StyleSheet.create({
  player: { backgroundColor: COLORS.CORE_BLACK },
  pictureArea: { flex: 1 },
  panel: { ...StyleSheet.absoluteFill, backgroundColor: BLACK.hexString(0.7) },
  fieldZone: { flex: 1, justifyContent: 'center', marginBottom: 40 },
  submit: { position: 'absolute', bottom: SPACING.SPACING1, alignSelf: 'center' },
  show: { position: 'absolute', top: SPACING.SPACING5, right: SPACING.SPACING5 },
});
