import { toPlain } from '../records/toPlain';
import type { RootState } from '../state';
import { createSelector } from './createSelector';

export const getScore = (state: RootState) => state.score;

const getCampaignScores = (state: RootState) => getScore(state).runningPlayerScoresAndCompletions;

/** The points and stars of the running campaigns, by activity id. */
export const getRunningPlayerScoresAndCompletions = createSelector([getCampaignScores], scores =>
  Object.fromEntries(scores.map(score => [String(score.activityId), toPlain(score)] as const)),
);

export const getPlayerScoresAndCompletionsForActivityId = (activityId: number | null) => (state: RootState) =>
  getCampaignScores(state).find(score => score.activityId === activityId);

export const getRunningContentsCompletions = (state: RootState) => getScore(state).runningContentsCompletions;
