import { useRoute } from '@react-navigation/native';
import { useTypedDispatch } from '@/hooks';
import { navigateTo } from '@/navigation/navigateTo';
import { useParams } from '@/navigation/useParams';
import { clearAnswers } from './segmentationChanges';
import type { Question } from './steps';

/**
 * A browser keeps no page that is left, so that two routes take turns for the questions. The way back leads to where
 * they began and takes all answers back.
 */
export function useNextQuestion() {
  const dispatch = useTypedDispatch();
  const route = useRoute();
  const { dimensionId = Number.NaN, from, selectedDimensions = [] } = useParams('Segmentation');
  const answered = [...selectedDimensions, dimensionId];
  const wayBack = { previousScreen: from, onGoBack: () => dispatch(clearAnswers(answered)) };

  return (question: Question) => {
    if (question.name !== 'Segmentation') return navigateTo('AdditionalInfo', wayBack);
    return navigateTo(route.name === 'Segmentation' ? 'Segmentation2' : 'Segmentation', {
      ...wayBack,
      dimensionId: question.dimensionId,
      from,
      selectedDimensions: answered,
    });
  };
}
