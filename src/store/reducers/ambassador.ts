import { ERRORS_USER_CODE } from '@/utils/constants';
import { mergeDeep } from '@/utils/mergeDeep';
import * as requests from '../actions/ambassador';
import type { Action } from '../actions/apiAction';
import type { BusinessError } from '../errors';
import { withoutGaps } from '../records/record';
import {
  createActivity,
  createPlayer,
  createPlayerActivity,
  createPlayerWithCalendar,
  type PlayerActivity,
  type PlayerWithCalendar,
  type Rate,
  type TeamActivity,
  type TeamPlayer,
} from './ambassadorRows';
import { createReducer, type Handler, onObject, typedHandle } from './createReducer';
import { withPage } from './lists';

interface Loadable {
  loading: boolean;
  errorMessage: string;
  /** The request that was sent last. */
  transaction?: string;
}
const LOADABLE: Loadable = { loading: false, errorMessage: '' };

export interface PagedList<T> extends Loadable {
  items: readonly T[];
  /** How many the server has. */
  count: number;
}
const newList = <T>(): PagedList<T> => ({ ...LOADABLE, items: [], count: 0 });

const PLAYER_STATS = {
  participationRate: 0 as Rate,
  correctAnswerRate: 0 as Rate,
  masteryRate: 0 as Rate,
  expositionRate: 0 as Rate,
};

const ACTIVITY_STATS = {
  isTodayDisabled: false,
  numPlayers: 0,
  numQuestions: 0,
  numPlayersWhoPlayedToday: 0,
  numPlayersWhoFinished: 0,
  ...PLAYER_STATS,
  mostFailed: [] as readonly { question: string; correctAnswerRate: Rate }[],
};

/** What a team manager's dashboards show. The parts about one campaign or one player are those asked last. */
export const defaultState = {
  isAmbassador: false,
  numFollowees: 0,
  team: newList<TeamPlayer>(),
  updateFollowee: { errorMessage: '' },
  search: newList<TeamPlayer>(),
  stats: { ...LOADABLE, numActiveFollowees: 0 },
  activities: newList<TeamActivity>(),
  activityStats: { ...LOADABLE, ...ACTIVITY_STATS },
  activityPlayers: newList<PlayerWithCalendar>(),
  playerStats: { ...LOADABLE, ...PLAYER_STATS },
  playerActivities: newList<PlayerActivity>(),
};
export type AmbassadorState = typeof defaultState;

type ListName = 'team' | 'search' | 'activities' | 'activityPlayers' | 'playerActivities';
type PartName = ListName | 'stats' | 'activityStats' | 'playerStats';
type Fields = Readonly<Record<string, unknown>>;

const change = (state: AmbassadorState, part: PartName | 'updateFollowee', changes: Fields) =>
  mergeDeep(state, { [part]: changes });

const messageOf = ({ payload }: Action) => ({ errorMessage: (payload as Error).message });

/**
 * A part is loading until its request is answered, and keeps the message of a failure for its screen. The answer
 * to an earlier request is left out: it may be about another campaign, player or search.
 */
function loading(
  part: PartName,
  emptied: (action: Action) => Fields,
  success: Handler<AmbassadorState>,
): Handler<AmbassadorState> {
  const handle = typedHandle<AmbassadorState>({
    start: (state, action) =>
      change(state, part, {
        ...emptied(action),
        loading: true,
        errorMessage: '',
        transaction: action.meta?.transaction,
      }),
    success,
    failure: (state, action) => change(state, part, messageOf(action)),
    finish: state => change(state, part, { loading: false }),
  });
  return (state, action) => {
    const { phase, transaction } = action.meta ?? {};
    return phase === 'start' || transaction === state[part].transaction ? handle(state, action) : state;
  };
}

const isFurtherPage = ({ meta }: Action) => Boolean(meta?.from);

const loadingList = <N extends ListName>(
  name: N,
  createRow: (row: object) => AmbassadorState[N]['items'][number],
  emptied: Fields,
) =>
  loading(
    name,
    action => (isFurtherPage(action) ? {} : emptied),
    onObject((state, { results, count }, action) => {
      if (!Array.isArray(results)) return state;
      const rows = withoutGaps(results).map(row => createRow(row));
      const items = withPage<(typeof rows)[number]>(state[name].items, rows, isFurtherPage(action));
      return change(state, name, { items, count });
    }),
  );

/** Takes from the reply the figures that are named. What is no list cannot take the place of one. */
const loadingFigures = (part: PartName, figures: Fields, emptied: Fields) =>
  loading(
    part,
    () => emptied,
    onObject((state, reply) => {
      const taken = Object.entries(figures).filter(
        ([name, first]) => !Array.isArray(first) || Array.isArray(reply[name]),
      );
      return change(state, part, Object.fromEntries(taken.map(([name]) => [name, reply[name]])));
    }),
  );

/** Some replies tell the size of the team as well. */
const withTeamSize = (field: string, handle: Handler<AmbassadorState>): Handler<AmbassadorState> => {
  const takeSize = onObject<AmbassadorState>((state, { [field]: numFollowees }) =>
    typeof numFollowees === 'number' ? { ...state, numFollowees } : state,
  );
  return (state, action) => takeSize(handle(state, action), action);
};

function updateTeam(state: AmbassadorState, { meta }: Action): AmbassadorState {
  const { playerId, follow } = meta ?? {};
  const isPlayer = ({ id }: TeamPlayer) => id === playerId;
  const found = state.search.items.map(row => (isPlayer(row) ? { ...row, followed: Boolean(follow) } : row));
  const without = <T extends TeamPlayer>(rows: readonly T[]) => rows.filter(row => !isPlayer(row));
  const { team, activityPlayers } = state;
  return mergeDeep(state, {
    search: { items: found, errorMessage: '' },
    team: {
      items: follow ? [...found.filter(isPlayer).slice(0, 1), ...team.items] : without(team.items),
      errorMessage: '',
    },
    activityPlayers: {
      items: follow ? activityPlayers.items : without(activityPlayers.items),
      errorMessage: '',
    },
  });
}

export const reducer = createReducer<AmbassadorState>(defaultState, {
  [requests.AMBASSADOR_GET_ME]: withTeamSize(
    'numFollowees',
    typedHandle({
      success: onObject(state => ({ ...state, isAmbassador: true })),
      failure: (state, { payload }) =>
        Number((payload as BusinessError).userCode) === ERRORS_USER_CODE.PLAYER_IS_NOT_AMBASSADOR
          ? { ...state, isAmbassador: false }
          : state,
    }),
  ),
  [requests.AMBASSADOR_GET_TEAM_STATS]: withTeamSize(
    'numFollowees',
    loadingFigures('stats', { numActiveFollowees: 0 }, {}),
  ),
  [requests.AMBASSADOR_GET_ACTIVITY_STATS]: loadingFigures('activityStats', ACTIVITY_STATS, ACTIVITY_STATS),
  [requests.AMBASSADOR_GET_PLAYER_STATS]: loadingFigures('playerStats', PLAYER_STATS, PLAYER_STATS),

  [requests.AMBASSADOR_GET_FOLLOWEES]: withTeamSize(
    'count',
    loadingList('team', createPlayer, { items: [] }),
  ),
  // While a player types, the last results stay until the next ones are there.
  [requests.AMBASSADOR_SEARCH_PLAYERS]: loadingList('search', createPlayer, {}),
  [requests.AMBASSADOR_GET_TEAM_ACTIVITIES]: loadingList('activities', createActivity, { items: [] }),
  [requests.AMBASSADOR_GET_PLAYER_ACTIVITIES]: loadingList('playerActivities', createPlayerActivity, {
    items: [],
  }),
  [requests.AMBASSADOR_GET_ACTIVITY_PLAYERS]: loadingList('activityPlayers', createPlayerWithCalendar, {
    items: [],
    count: 0,
  }),

  [requests.AMBASSADOR_CLEAN_SEARCH]: state => ({ ...state, search: defaultState.search }),
  [requests.AMBASSADOR_UPDATE_FOLLOWEE]: typedHandle({
    start: state => change(state, 'updateFollowee', { errorMessage: '' }),
    success: updateTeam,
    failure: (state, action) => change(state, 'updateFollowee', messageOf(action)),
  }),
});

/** Joins the saved slice to the one that the app started with, which may have newer parts. */
export const stateReconciler = (
  saved: Partial<AmbassadorState> | undefined,
  initial: AmbassadorState,
): AmbassadorState => mergeDeep(initial, saved ?? {});
