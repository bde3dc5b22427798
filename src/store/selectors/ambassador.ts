import { DS_TIMELINE_SESSION_STATUS } from '@/utils/constants';
import { localDay } from '@/utils/days';
import { createActivity, type PlayerWithCalendar, type TeamPlayer } from '../records/ambassadorRows';
import type { AmbassadorState } from '../reducers/ambassador';
import type { RootState } from '../state';

const field =
  <P extends keyof AmbassadorState>(part: P) =>
  <K extends keyof AmbassadorState[P]>(name: K) =>
  ({ ambassador }: RootState): AmbassadorState[P][K] =>
    ambassador[part][name];

export const getIsAmbassador = ({ ambassador }: RootState) => ambassador.isAmbassador;
export const getNumFollowees = ({ ambassador }: RootState) => ambassador.numFollowees;

const ofTeam = field('team');
export const getTeamItems = ofTeam('items');
export const getTeamCount = ofTeam('count');
export const getTeamLoading = ofTeam('loading');
export const getTeamErrorMessage = ofTeam('errorMessage');
export const getUpdateFolloweeErrorMessage = field('updateFollowee')('errorMessage');

const ofActivities = field('activities');
export const getActivitiesItems = ofActivities('items');
export const getActivitiesCount = ofActivities('count');
export const getActivitiesLoading = ofActivities('loading');
export const getActivitiesErrorMessage = ofActivities('errorMessage');

const ofSearch = field('search');
export const getSearchItems = ofSearch('items');
export const getSearchCount = ofSearch('count');
export const getSearchLoading = ofSearch('loading');
export const getSearchErrorMessage = ofSearch('errorMessage');

const ofActivityPlayers = field('activityPlayers');
export const getActivityPlayersItems = ofActivityPlayers('items');
export const getActivityPlayersCount = ofActivityPlayers('count');
export const getActivityPlayersLoading = ofActivityPlayers('loading');
export const getActivityPlayersErrorMessage = ofActivityPlayers('errorMessage');

const ofPlayerActivities = field('playerActivities');
export const getPlayerActivitiesItem = ofPlayerActivities('items');
export const getPlayerActivitiesCount = ofPlayerActivities('count');
export const getPlayerActivitiesLoading = ofPlayerActivities('loading');
export const getPlayerActivitiesErrorMessage = ofPlayerActivities('errorMessage');

const ofStats = field('stats');
export const getStatsNumActiveFollowees = ofStats('numActiveFollowees');
export const getStatsLoading = ofStats('loading');
export const getStatsErrorMessage = ofStats('errorMessage');

export const getActivityStats = ({ ambassador }: RootState) => ambassador.activityStats;
export const getActivityStatsLoading = field('activityStats')('loading');
export const getActivityStatsErrorMessage = field('activityStats')('errorMessage');

const ofPlayerStats = field('playerStats');
export const getPlayerStatsParticipationRate = ofPlayerStats('participationRate');
export const getPlayerStatsCorrectAnswerRate = ofPlayerStats('correctAnswerRate');
export const getPlayerStatsMasteryRate = ofPlayerStats('masteryRate');
export const getPlayerStatsExpositionRate = ofPlayerStats('expositionRate');
export const getPlayerStatsLoading = ofPlayerStats('loading');
export const getPlayerStatsErrorMessage = ofPlayerStats('errorMessage');

/** A player as the team, the search or the campaign that was open last knows them. */
export function getLoadedPlayerById({ ambassador }: RootState, playerId: number): TeamPlayer | undefined {
  const isPlayer = ({ id }: TeamPlayer) => id === playerId;
  const { team, search, activityPlayers } = ambassador;
  return team.items.find(isPlayer) ?? search.items.find(isPlayer) ?? activityPlayers.items.find(isPlayer);
}

const NOT_LOADED = createActivity();

/** A campaign of the team; one with the id 0 while it is not loaded. */
export const getActivityById = (state: RootState, activityId: number) =>
  getActivitiesItems(state).find(({ id }) => id === activityId) ?? NOT_LOADED;

const canStillPlay = ({ calendar }: PlayerWithCalendar) =>
  calendar.some(({ status }) => status === DS_TIMELINE_SESSION_STATUS.PLAYABLE);

export const getNumPlayersWhoFinished = (state: RootState) =>
  getActivityPlayersItems(state).filter(player => !canStillPlay(player)).length;

/** Those who could have played on the day of the date, and those who never played. */
export function getNumPlayersWhoDidNotPlayAt(state: RootState, date: Date): number {
  const day = localDay(date);
  return getActivityPlayersItems(state).filter(
    player => !player.lastPlayedDate || (player.lastPlayedDate !== day && canStillPlay(player)),
  ).length;
}
