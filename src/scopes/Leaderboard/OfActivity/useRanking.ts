import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useTypedDispatch } from '@/hooks';
import { useOnFocus } from '@/hooks/useOnFocus';
import { isAtEnd } from '@/hooks/usePaging';
import { useStableCallback } from '@/hooks/useStableCallback';
import { fetchLeaderboardForActivityId, fetchMyLeaderboardForActivityId } from '@/store/actions/leaderboard';
import { getLeaderboardEntriesForActivityId } from '@/store/selectors/leaderboard';

export const PAGE_SIZE = 20;

/**
 * Loads a ranking at each focus of its tab. The server knows no pages of it, so `usePaging` does not fit: each
 * request asks for all rows from the top, and a further "page" for twenty more than before.
 */
export function useRanking(activityId: number, isFavorites: boolean) {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(true);
  const [thereIsMore, setThereIsMore] = useState(true);
  const paging = useRef({ itemCount: PAGE_SIZE, requests: 0, wantsMore: false }).current;
  const options = () => ({ period: 3, filter: isFavorites ? 2 : 0, before: 0, after: paging.itemCount });
  const countRows = () =>
    dispatch((_, getState) => getLeaderboardEntriesForActivityId(activityId, isFavorites)(getState()).size);

  async function load({ withOwnEntry }: { withOwnEntry: boolean }) {
    paging.requests += 1;
    if (withOwnEntry) await dispatch(fetchMyLeaderboardForActivityId(activityId, options()));
    await dispatch(fetchLeaderboardForActivityId(activityId, options()));
    const isFull = (await countRows()) === paging.itemCount;
    paging.requests -= 1;
    setIsLoading(false);
    setThereIsMore(isFull);
    // The list reports its end once: reached during a request, it counts afterwards.
    const { wantsMore } = paging;
    paging.wantsMore = false;
    if (isFull && wantsMore) loadMore();
  }

  function loadMore() {
    paging.itemCount += PAGE_SIZE;
    setIsLoading(true);
    load({ withOwnEntry: false });
  }

  useOnFocus(() => load({ withOwnEntry: true }));
  const onEndReached = useStableCallback(() => {
    if (isLoading || paging.requests > 0) paging.wantsMore = true;
    else if (thereIsMore) loadMore();
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (paging.requests === 0 && isAtEnd(nativeEvent)) onEndReached();
  };

  return { isLoading, thereIsMore, onEndReached, onScroll };
}
