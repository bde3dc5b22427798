import { ERRORS_USER_CODE } from '@/utils/constants';
import { mergeDeep } from '@/utils/mergeDeep';
import * as requests from '../actions/ambassador';
import type { Action } from '../actions/apiAction';
import type { BusinessError } from '../errors';
import {
  type ActivityFigures,
  NO_ACTIVITY_FIGURES,
  NO_RATES,
  type Rates,
  readActivityFigures,
  readRates,
} from '../records/ambassadorFigures';
import {
  createActivity,
  createPlayer,
  createPlayerActivity,
  createPlayerWithCalendar,
  type PlayerActivity,
  type PlayerWithCalendar,
  type TeamActivity,
  type TeamPlayer,
} from '../records/ambassadorRows';
import { toCount } from '../records/record';
import { createReducer, type Handler, onObject, typedHandle } from './createReducer';
import {
  LOADABLE,
  type Loadable,
  loadedList,
  loadedPart,
  messageOf,
  newList,
  type PagedList,
} from './loadable';

export type TeamStats = Loadable & { numActiveFollowees: number };
export type ActivityStats = Loadable & ActivityFigures;
export type PlayerStats = Loadable & Rates;

/** Each is filled by a request of its own. Those about one campaign or one player are of the one asked last. */
interface Parts {
  team: PagedList<TeamPlayer>;
  search: PagedList<TeamPlayer>;
  stats: TeamStats;
  activities: PagedList<TeamActivity>;
  activityStats: ActivityStats;
  activityPlayers: PagedList<PlayerWithCalendar>;
  playerStats: PlayerStats;
  playerActivities: PagedList<PlayerActivity>;
}

/** What a team manager's dashboards show. */
export interface AmbassadorState extends Parts {
  isAmbassador: boolean;
  numFollowees: number;
  updateFollowee: { errorMessage: string };
}

export const defaultState: AmbassadorState = {
  isAmbassador: false,
  numFollowees: 0,
  team: newList(),
  updateFollowee: { errorMessage: '' },
  search: newList(),
  stats: { ...LOADABLE, numActiveFollowees: 0 },
  activities: newList(),
  activityStats: { ...LOADABLE, ...NO_ACTIVITY_FIGURES },
  activityPlayers: newList(),
  playerStats: { ...LOADABLE, ...NO_RATES },
  playerActivities: newList(),
};

const takeTeamSize = (field: 'count' | 'numFollowees') =>
  onObject<AmbassadorState>((state, { [field]: numFollowees }) =>
    typeof numFollowees === 'number' ? mergeDeep(state, { numFollowees }) : state,
  );

/** Hands a request to its part. `teamSize` names the field of a reply that tells the size of the team as well. */
const inPart =
  <Name extends keyof Parts>(
    name: Name,
    handle: Handler<AmbassadorState[Name]>,
    teamSize?: 'count' | 'numFollowees',
  ): Handler<AmbassadorState> =>
  (state, action) => {
    const next = { ...state };
    next[name] = handle(state[name], action);
    if (next[name] === state[name]) return state;
    return teamSize ? takeTeamSize(teamSize)(next, action) : next;
  };

function updateTeam(state: AmbassadorState, { meta }: Action): AmbassadorState {
  const followed = Boolean(meta?.follow);
  const isPlayer = ({ id }: TeamPlayer) => id === meta?.playerId;
  const without = <Row extends TeamPlayer>(rows: readonly Row[]) => rows.filter(row => !isPlayer(row));
  const results = state.search.items.map(row => (isPlayer(row) ? mergeDeep(row, { followed }) : row));
  const newcomer = results.find(isPlayer);
  const { team, activityPlayers } = state;
  const grownTeam = newcomer ? [newcomer, ...without(team.items)] : team.items;
  return mergeDeep(state, {
    search: { items: results, errorMessage: '' },
    team: { items: followed ? grownTeam : without(team.items), errorMessage: '' },
    activityPlayers: {
      items: followed ? activityPlayers.items : without(activityPlayers.items),
      errorMessage: '',
    },
  });
}

const isNoManager = ({ payload }: Action) =>
  Number((payload as BusinessError).userCode) === ERRORS_USER_CODE.PLAYER_IS_NOT_AMBASSADOR;

export const reducer = createReducer<AmbassadorState>(defaultState, {
  [requests.AMBASSADOR_GET_ME]: typedHandle({
    success: onObject((state, _, action) =>
      takeTeamSize('numFollowees')(mergeDeep(state, { isAmbassador: true }), action),
    ),
    failure: (state, action) => (isNoManager(action) ? mergeDeep(state, { isAmbassador: false }) : state),
  }),

  [requests.AMBASSADOR_GET_TEAM_STATS]: inPart(
    'stats',
    loadedPart({
      success: (stats, reply) => mergeDeep(stats, { numActiveFollowees: toCount(reply.numActiveFollowees) }),
    }),
    'numFollowees',
  ),
  [requests.AMBASSADOR_GET_ACTIVITY_STATS]: inPart(
    'activityStats',
    loadedPart({
      start: stats => mergeDeep(stats, NO_ACTIVITY_FIGURES),
      success: (stats, reply) => mergeDeep(stats, readActivityFigures(reply)),
    }),
  ),
  [requests.AMBASSADOR_GET_PLAYER_STATS]: inPart(
    'playerStats',
    loadedPart({
      start: stats => mergeDeep(stats, NO_RATES),
      success: (stats, reply) => mergeDeep(stats, readRates(reply)),
    }),
  ),

  [requests.AMBASSADOR_GET_FOLLOWEES]: inPart('team', loadedList(createPlayer, { items: [] }), 'count'),
  // While a player types, the last results stay until the next ones are there.
  [requests.AMBASSADOR_SEARCH_PLAYERS]: inPart('search', loadedList(createPlayer, {})),
  [requests.AMBASSADOR_GET_TEAM_ACTIVITIES]: inPart('activities', loadedList(createActivity, { items: [] })),
  [requests.AMBASSADOR_GET_PLAYER_ACTIVITIES]: inPart(
    'playerActivities',
    loadedList(createPlayerActivity, { items: [] }),
  ),
  [requests.AMBASSADOR_GET_ACTIVITY_PLAYERS]: inPart(
    'activityPlayers',
    loadedList(createPlayerWithCalendar, { items: [], count: 0 }),
  ),

  // Without its transaction, a search that still runs is outdated.
  [requests.AMBASSADOR_CLEAN_SEARCH]: (state): AmbassadorState => ({ ...state, search: defaultState.search }),
  [requests.AMBASSADOR_UPDATE_FOLLOWEE]: typedHandle({
    start: state => mergeDeep(state, { updateFollowee: { errorMessage: '' } }),
    success: updateTeam,
    failure: (state, action) => mergeDeep(state, { updateFollowee: { errorMessage: messageOf(action) } }),
  }),
});

/** No request outlives the app. */
const AT_REST: Record<keyof Parts, Pick<Loadable, 'loading'>> = {
  team: { loading: false },
  search: { loading: false },
  stats: { loading: false },
  activities: { loading: false },
  activityStats: { loading: false },
  activityPlayers: { loading: false },
  playerStats: { loading: false },
  playerActivities: { loading: false },
};

/** Joins the saved slice to the one that the app started with, which may have newer parts. */
export const stateReconciler = (
  saved: Partial<AmbassadorState> | undefined,
  initial: AmbassadorState,
): AmbassadorState => mergeDeep(mergeDeep(initial, saved ?? {}), AT_REST);
