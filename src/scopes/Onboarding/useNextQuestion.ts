import { StackActions, useNavigation } from '@react-navigation/native';
import { openQuestion, type Question } from './steps';

/** Leads on from a question of the segmentation: each one is a page of its own, to which the player can go back. */
export function useNextQuestion() {
  const navigation = useNavigation();
  return (question: Question) => {
    if (question.name === 'Segmentation') {
      navigation.dispatch(StackActions.push(question.name, { dimensionId: question.dimensionId }));
    } else {
      openQuestion(question, 'Segmentation');
    }
  };
}
