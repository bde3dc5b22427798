import { useRef } from 'react';
import { useStore } from 'react-redux';
import { useTypedDispatch } from '@/hooks';
import { useOnFocus } from '@/hooks/useOnFocus';
import { usePaging } from '@/hooks/usePaging';
import { fetchLeaderboardForActivityId, fetchMyLeaderboardForActivityId } from '@/store/actions/leaderboard';
import { getLeaderboardEntriesForActivityId } from '@/store/selectors/leaderboard';
import type { RootState } from '@/store/state';

export const PAGE_SIZE = 20;

/**
 * Loads a ranking at each focus of its tab. The server knows no pages of it: each request asks for all rows from the
 * top, a further "page" for twenty more than there are.
 */
export function useRanking(activityId: number, isFavorites: boolean) {
  const dispatch = useTypedDispatch();
  const { getState } = useStore<RootState>();
  const asked = useRef(0);

  const paging = usePaging({
    pageSize: PAGE_SIZE,
    async load({ start }) {
      const held = getLeaderboardEntriesForActivityId(activityId, isFavorites)(getState()).size;
      const full = Math.ceil(held / PAGE_SIZE) * PAGE_SIZE;
      asked.current = start === 0 ? Math.max(full, PAGE_SIZE) : full + PAGE_SIZE;
      const options = { period: 3, filter: isFavorites ? 2 : 0, before: 0, after: asked.current };
      if (start === 0) await dispatch(fetchMyLeaderboardForActivityId(activityId, options));
      return dispatch(fetchLeaderboardForActivityId(activityId, options));
    },
    hasMore: reply => Array.isArray(reply) && reply.length === asked.current,
  });
  useOnFocus(paging.refresh);
  return paging;
}
