import { useColor } from '@/hooks';
import { t } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { AnswerScreen } from '@/scopes/Gameplay/answer/AnswerScreen';
import { useFirstResult } from '@/scopes/Gameplay/score/useFirstResult';
import { useDayContent } from './useDayContent';

/** Shows a content's answer, and saves its score as soon as the bonus is known. */
export function DailySerieComprehensionScreen() {
  const { score, contentIndex = 0 } = useParams('DailySerieComprehensionScreen');
  const { content, saveScore, openNext } = useDayContent(contentIndex);
  const color = useColor('instance');
  const isFirstPress = useFirstResult();
  if (!score) return null;

  const handleBonus = (bonusPoints: number, showScore: () => void) => {
    AnalyticsTracker.userAnswerComprehension();
    showScore();
    saveScore(score, bonusPoints);
  };

  return (
    <AnswerScreen
      content={content}
      score={score}
      color={color}
      onBonus={handleBonus}
      nextLabel={t('dailySerie:comprehension.button')}
      onNext={() => isFirstPress() && openNext('DailySeriePlay')}
      onVideoPlay={() => AnalyticsTracker.userStartVideoCampaign()}
    />
  );
}
