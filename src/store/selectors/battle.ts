import { CHALLENGE_STATUS } from '@/utils/constants';
import type { RootState } from '../state';
import { createSelector } from './createSelector';
import { getPlayerId } from './player';

const getOpenChallenges = (state: RootState) => state.battle.availableChallenges;

/** The challenges received come first, then those sent, each with the newest first. */
export const getAvailableChallenges = createSelector(
  [getOpenChallenges, getPlayerId],
  (challenges, playerId) => {
    const newestFirst = challenges.sortBy(({ id }) => -(id ?? 0));
    const received = newestFirst.filter(({ challengedId }) => challengedId === playerId);
    return received.concat(newestFirst.filter(({ challengerId }) => challengerId === playerId));
  },
);

export const getChallengesToDisplay = createSelector([getAvailableChallenges], challenges =>
  challenges.filter(({ statusId, answered }) => statusId === CHALLENGE_STATUS.WAITING && !answered),
);

export const getChallengeById = (challengeId: number) => (state: RootState) =>
  getOpenChallenges(state).find(({ id }) => id === challengeId);
