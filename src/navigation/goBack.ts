import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';
import { navigateTo, returnTo } from './navigateTo';
import type { RouteName } from './routes';

export type Navigation = NavigationProp<ParamListBase>;

/** Where a screen's way back leads; one step back when it says nothing. */
export interface WayBack {
  previousScreen?: RouteName | null;
  previousScreenParams?: Record<string, unknown>;
  /** Leaves all screens of the flow at once. */
  isRoot?: boolean;
}

/** What the screen was opened with. Where it was opened from wins over its own way back. */
export interface Origin {
  fromHome?: boolean;
  fromOverview?: boolean;
  onGoBack?: () => void;
}

/** In the browser there is no stack to clear: each flow shows one page, which is gone when it is left. */
function leaveFromFirstScreen(navigation: Navigation) {
  if (Platform.OS === 'web') return;
  // Without its target, a stack that shows its first screen already would hand this on to the stack above it.
  navigation.dispatch({ ...StackActions.popToTop(), target: navigation.getState().key });
  navigation.getParent()?.goBack();
}

export function goBack(
  navigation: Navigation,
  { fromHome, fromOverview, onGoBack }: Origin,
  { previousScreen, previousScreenParams, isRoot = false }: WayBack,
) {
  if (fromHome || fromOverview) {
    leaveFromFirstScreen(navigation);
    if (!fromHome) returnTo('DailySerieOverview');
    else if (Platform.OS === 'web') navigateTo('Home');
  } else if (previousScreen) {
    onGoBack?.();
    returnTo(previousScreen, previousScreenParams);
  } else if (isRoot) {
    navigation.getParent()?.goBack();
  } else {
    onGoBack?.();
    navigation.goBack();
  }
}
