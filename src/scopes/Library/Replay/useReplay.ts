import { StackActions, useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import type { Navigation } from '@/navigation/goBack';
import { returnTo } from '@/navigation/navigateTo';
import type { ReplayParams } from '@/navigation/routeParams';
import { useNoSwipeBack } from '@/navigation/useNoSwipeBack';
import { type ReplayResult, saveReplay } from '@/store/actions/library';
import { getPlayerId } from '@/store/selectors/player';
import { waitAtMost } from '@/utils/waitAtMost';
import { sendReplay } from './sendReplay';

/** A player who wants to go on is held no longer; the save runs on. */
const SAVE_LIMIT = 10_000;

export const waitForSave = (saving: Promise<unknown>) => waitAtMost(SAVE_LIMIT, saving);

/** What the play screen and the answer screen of a replay both do. */
export function useReplay({ content, previousScreen, activityId, contentPreviewToken }: ReplayParams) {
  const dispatch = useTypedDispatch();
  const navigation = useNavigation<Navigation>();
  const playerId = useTypedSelector(getPlayerId);
  // An iPhone's swipe back would lead from the answer to a game that is over.
  useNoSwipeBack();

  return {
    isPreview: Boolean(contentPreviewToken),
    save: (result: Omit<ReplayResult, 'contentId' | 'playerId'>) =>
      dispatch(sendReplay(saveReplay({ ...result, contentId: content.id, playerId }, content.id))),
    leave(params?: { notifLimitReach: boolean }) {
      // The home feed is another tab: the library's would otherwise still show the replay.
      if (previousScreen === 'Home' && Platform.OS !== 'web') navigation.dispatch(StackActions.popToTop());
      returnTo(previousScreen, { activityId, contentPreviewToken, shouldRefresh: false, ...params });
    },
  };
}
