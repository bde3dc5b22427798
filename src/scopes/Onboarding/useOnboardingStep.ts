import { useNavigation } from '@react-navigation/native';
import { useInfo } from '@/components/banner/useInfo';
import { useSubmit } from '@/components/buttons/useSubmit';
import { useTypedDispatch } from '@/hooks';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { ApiResult } from '@/store/actions/apiAction';
import { fetchConfigurations, fetchDimensions } from '@/store/actions/app';
import { fetchMissing } from '@/store/actions/fetchMissing';
import { fetchMe, playerActivate } from '@/store/actions/player';
import type { RootState, Thunk } from '@/store/state';
import { inTurn } from './segmentationChanges';
import { finishOnboarding, type Question } from './steps';

type Outcome = { question: Question } | ApiResult;

interface OnboardingStep<Args extends unknown[]> {
  /** What can be changed while it is sent. Whoever corrects it stays on the question. */
  entered?: string;
  /** Tells the server what was entered; gives nothing when there is nothing to send. */
  send: (...args: Args) => Promise<ApiResult | undefined>;
  findNext: (state: RootState) => Question | null;
  open: (question: Question) => void;
}

/** What a step gives that only goes on. */
export const NOTHING_TO_SEND: ApiResult = { payload: undefined };

/** Opens the next question, or activates the player when there is none. */
const goOn = (findNext: OnboardingStep<never>['findNext']): Thunk<Promise<Outcome>> =>
  inTurn<Outcome>(async (dispatch, getState) => {
    // Before these are there it would seem that there is nothing to ask.
    const failure = await dispatch(fetchMissing(fetchMe(), fetchDimensions(), fetchConfigurations()));
    if (failure) return failure;
    const question = findNext(getState());
    return question ? { question } : dispatch(playerActivate());
  });

/** One step on the way into the game, for a button, a list and the keyboard alike. */
export function useOnboardingStep<Args extends unknown[]>({
  entered,
  send,
  findNext,
  open,
}: OnboardingStep<Args>) {
  const { showFailure } = useInfo();
  const dispatch = useTypedDispatch();
  const navigation = useNavigation();
  const getEntered = useStableCallback(() => entered);

  return useSubmit(
    async (...args: Args): Promise<Outcome | undefined> => {
      const result = await send(...args);
      if (!result || result.error) return result;
      // Whoever has gone back meanwhile stays there.
      return navigation.isFocused() && getEntered() === entered ? dispatch(goOn(findNext)) : undefined;
    },
    (outcome: Outcome) => {
      if ('question' in outcome) {
        if (navigation.isFocused()) open(outcome.question);
      } else if (outcome.error) showFailure(outcome.payload);
      else if (navigation.getParent()?.isFocused()) finishOnboarding();
    },
  );
}
