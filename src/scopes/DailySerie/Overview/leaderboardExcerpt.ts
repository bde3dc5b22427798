import type { ApiResult } from '@/store/actions/apiAction';
import {
  fetchMyLeaderboardForActivityId,
  fetchMyLeaderboardOverviewForActivityId,
} from '@/store/actions/leaderboard';
import { LeaderboardEntry } from '@/store/records/leaderboardEntry';
import type { Thunk } from '@/store/state';

/** The rows of an excerpt, and the ranks that are asked for on each side of the player's. */
const WINDOW = 5;

/** Two rows on each side of the player's; five for a player at an end of the list, or one who is not in it. */
export function getExcerpt<Entry extends { rank: number | null }>(entries: readonly Entry[], myRank: number) {
  const index = entries.findIndex(({ rank }) => rank === myRank);
  if (index <= 0) return entries.slice(0, WINDOW);
  if (index === entries.length - 1) return entries.slice(-WINDOW);
  return entries.slice(Math.max(index - 2, 0), index + 3);
}

const readEntries = ({ error, payload }: ApiResult) =>
  !error && Array.isArray(payload) ? payload.filter(Boolean).map(entry => LeaderboardEntry(entry)) : [];

/** Empty for a player without a rank, and when the server does not tell. */
export const fetchExcerpt =
  (activityId: number): Thunk<Promise<LeaderboardEntry[]>> =>
  async dispatch => {
    const [mine] = readEntries(await dispatch(fetchMyLeaderboardForActivityId(activityId, { filter: 1 })));
    if (!mine?.rank) return [];
    const around = { filter: 0, before: Math.max(0, mine.rank - WINDOW), after: mine.rank + WINDOW };
    const entries = readEntries(await dispatch(fetchMyLeaderboardOverviewForActivityId(activityId, around)));
    return getExcerpt(entries, mine.rank);
  };
