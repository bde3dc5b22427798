import type { PlayerActivity, PlayerWithCalendar, Rate, TeamActivity, TeamPlayer } from './ambassadorRows';

interface Loadable {
  loading: boolean;
  errorMessage: string;
}

export interface PagedList<T> extends Loadable {
  items: readonly T[];
  /** How many the server has. */
  count: number;
}

export interface ActivityStats extends Loadable {
  isTodayDisabled: boolean;
  numPlayers: number;
  numQuestions: number;
  numPlayersWhoPlayedToday: number;
  numPlayersWhoFinished: number;
  participationRate: Rate;
  correctAnswerRate: Rate;
  masteryRate: Rate;
  expositionRate: Rate;
  mostFailed: readonly { question: string; correctAnswerRate: Rate }[];
}

export interface PlayerStats extends Loadable {
  participationRate: Rate;
  correctAnswerRate: Rate;
  masteryRate: Rate;
  expositionRate: Rate;
}

/** What a team manager's dashboards show. Parts about one campaign or player are those of the last request. */
export interface AmbassadorState {
  isAmbassador: boolean;
  numFollowees: number;
  team: PagedList<TeamPlayer>;
  updateFollowee: { errorMessage: string };
  search: PagedList<TeamPlayer>;
  stats: Loadable & { numActiveFollowees: number };
  activities: PagedList<TeamActivity>;
  activityStats: ActivityStats;
  activityPlayers: PagedList<PlayerWithCalendar>;
  playerStats: PlayerStats;
  playerActivities: PagedList<PlayerActivity>;
}
