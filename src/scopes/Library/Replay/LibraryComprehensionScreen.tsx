import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { useColor, useTypedDispatch, useTypedSelector } from '@/hooks';
import { isOnline } from '@/hooks/useIsConnected';
import { t } from '@/i18n';
import type { RouteParams } from '@/navigation/routeParams';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { AnswerScreen } from '@/scopes/Gameplay/answer/AnswerScreen';
import { describeUnsaved } from '@/scopes/Gameplay/score/describeUnsaved';
import { setDailySerieQuestionPlayed } from '@/store/actions/library';
import { refreshAfterPlay } from '@/store/actions/refreshAfterPlay';
import { isReplayLimitReached } from '@/store/selectors/library';
import { NotSavedDialog } from './NotSavedDialog';
import { useReplay } from './useReplay';

/** The answer screen of a replay: asks the bonus question, saves the score and leads back. */
export const LibraryComprehensionScreen = withInfo(function LibraryComprehensionScreen() {
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'LibraryComprehensionScreen'>>>();
  const { content, score, previousScreen } = params;
  const dispatch = useTypedDispatch();
  const { setInfo } = useInfo();
  const color = useColor('library');
  const notifLimitReach = useTypedSelector(isReplayLimitReached);
  const { isPreview, save, leave } = useReplay(params);
  const [isModalVisible, setIsModalVisible] = useState(false);

  const handleSaveScore = async (bonusPoints: number) => {
    if (previousScreen === 'Home') await dispatch(setDailySerieQuestionPlayed());
    const { questionPoints, chronoPoints, timing, timeout } = score;
    const result = await save({
      questionPoints,
      chronoPoints,
      bonusPoints,
      timeSpentQuestion: timing,
      timeout,
    });
    if (result.error) throw result.payload;
  };

  const handleComprehensionAnswer = async (bonusPoints: number, showScore: () => void) => {
    if (!isOnline()) return setIsModalVisible(true);
    AnalyticsTracker.userAnswerReplayComprehension();
    // The way out comes with the score, so the score must come after every outcome.
    if (!isPreview) await handleSaveScore(bonusPoints).catch(error => setInfo(describeUnsaved(error)));
    showScore();
  };

  const handleFinishReplay = () => leave({ notifLimitReach });

  return (
    <AnswerScreen
      content={content}
      score={score}
      color={color}
      onBonus={handleComprehensionAnswer}
      nextLabel={t('library:comprehension.button')}
      onNext={async () => isPreview || dispatch(refreshAfterPlay())}
      onRequestEnd={handleFinishReplay}
      onVideoPlay={() => AnalyticsTracker.userStartVideoReplay()}
    >
      <NotSavedDialog visible={isModalVisible} onPress={handleFinishReplay} />
    </AnswerScreen>
  );
});
