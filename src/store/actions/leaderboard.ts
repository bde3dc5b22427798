import { apiAction } from './apiAction';

/** What a leaderboard request asks for; its exact meaning is the server's. */
export interface LeaderboardOptions {
  period?: number;
  /** 0 for everybody, 1 for the player alone, 2 for those whom the player follows. */
  filter: number;
  /** The ranks between which the rows lie. */
  before?: number;
  after?: number;
}

/** The page of a leaderboard that a reply belongs to. */
const pageOf = ({ filter }: LeaderboardOptions) => (filter === 0 ? 'all' : 'favorites');

const request = (activityId: number, options: LeaderboardOptions) => ({
  route: `/api/Leaderboards/me/${activityId}`,
  query: { options: JSON.stringify(options) },
});

export const FETCH_ACTIVITY = 'FETCH_ACTIVITY';
export const fetchActivitiesLeaderboard = () =>
  apiAction({ type: FETCH_ACTIVITY, expects: 'list', route: '/api/Leaderboards/meV2' });

export const FETCH_LEADERBOARD_FOR_ACTIVITY_ID = 'FETCH_LEADERBOARD_FOR_ACTIVITY_ID';
export const fetchLeaderboardForActivityId = (activityId: number, options: LeaderboardOptions) =>
  apiAction({
    type: FETCH_LEADERBOARD_FOR_ACTIVITY_ID,
    expects: 'list',
    ...request(activityId, options),
    meta: { activityId, filter: pageOf(options) },
  });

export const FETCH_MY_LEADERBOARD_FOR_ACTIVITY_ID = 'FETCH_MY_LEADERBOARD_FOR_ACTIVITY_ID';
export const fetchMyLeaderboardForActivityId = (activityId: number, options: LeaderboardOptions) =>
  apiAction({
    type: FETCH_MY_LEADERBOARD_FOR_ACTIVITY_ID,
    expects: 'list',
    ...request(activityId, { ...options, filter: 1, before: 0, after: 0 }),
    meta: { activityId, filter: pageOf(options) },
  });

/** The rows around the player; the caller reads them from the result, no slice keeps them. */
export const FETCH_MY_LEADERBOARD_OVERVIEW_FOR_ACTIVITY_ID = 'FETCH_MY_LEADERBOARD_OVERVIEW_FOR_ACTIVITY_ID';
export const fetchMyLeaderboardOverviewForActivityId = (activityId: number, options: LeaderboardOptions) =>
  apiAction({
    type: FETCH_MY_LEADERBOARD_OVERVIEW_FOR_ACTIVITY_ID,
    expects: 'list',
    ...request(activityId, options),
  });
