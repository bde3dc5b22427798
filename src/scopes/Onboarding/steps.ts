import { navigateTo, returnTo } from '@/navigation/navigateTo';
import type { RouteName } from '@/navigation/routes';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { device } from '@/platform/system/device';
import { getExtraInfo } from '@/store/selectors/app';
import { getAuthenticationStatus, getNextEmptySegmentationDimensionId } from '@/store/selectors/signup';
import type { RootState } from '@/store/state';

/** Something that the player still has to be asked. */
export type Question =
  { name: 'MagicCodeQuestion' | 'AdditionalInfo' } | { name: 'Segmentation'; dimensionId: number };

/** Nothing when the game can begin. */
export function nextOnboardingStep(state: RootState): Question | null {
  const dimensionId = getNextEmptySegmentationDimensionId(state);
  if (dimensionId !== null) return { name: 'Segmentation', dimensionId };
  return getExtraInfo(state).asked ? { name: 'AdditionalInfo' } : null;
}

/** A magic code answers the questions by itself: whoever may have one is asked for it before them. */
export function firstOnboardingStep(state: RootState): Question | null {
  const { validated, noneAvailable, codeAvailable } = getAuthenticationStatus(state);
  const next = nextOnboardingStep(state);
  const canSkip = !validated && noneAvailable && codeAvailable;
  return canSkip && next?.name === 'Segmentation' ? { name: 'MagicCodeQuestion' } : next;
}

/** A route keeps the parameters that it is not given anew: these are of an earlier round of questions. */
const NO_ROUND = { previousScreen: undefined, selectedDimensions: undefined, onGoBack: undefined };

export function openQuestion(question: Question, from: RouteName) {
  if (question.name === 'Segmentation') {
    navigateTo('Segmentation', { ...NO_ROUND, dimensionId: question.dimensionId, from });
  } else {
    returnTo(question.name, NO_ROUND);
  }
}

/** The way into the game. An iPhone's player is asked for notifications first, and that screen records the end. */
export function finishOnboarding() {
  if (device.os === 'ios') {
    navigateTo('Notifications');
    return;
  }
  AnalyticsTracker.userEndOnboarding();
  navigateTo('Home');
}
