import type { RootState } from '../state';
import { createSelector } from './createSelector';

/** The segmentation dimension that holds the player's language. */
const LANGUAGE = 1;

export const getPlayer = (state: RootState) => state.player;

export const getPlayerToken = (state: RootState) => getPlayer(state).token;
export const getPlayerId = (state: RootState) => getPlayer(state).id;
export const getPlayerEmail = (state: RootState) => getPlayer(state).email;
export const getPlayerFirstName = (state: RootState) => getPlayer(state).firstName;
export const getPlayerLastName = (state: RootState) => getPlayer(state).lastName;
export const getPlayerStatus = (state: RootState) => getPlayer(state).status;
export const getPlayerPassport = (state: RootState) => getPlayer(state).passport;
export const getPlayerAvatarUrl = (state: RootState) => getPlayer(state).profilePicture?.url ?? null;
export const getPlayerAchievements = (state: RootState) => getPlayer(state).badges;
export const getPlayerCredits = (state: RootState) => getPlayer(state).credits;
export const getPlayerGameLevel = (state: RootState) => getPlayer(state).gameLevel;
export const getPlayerSegmentation = (state: RootState) => getPlayer(state).segmentation;
export const getFollowings = (state: RootState) => getPlayer(state).followings;
export const getPlayerCreatedAt = (state: RootState) => getPlayer(state).createdAt;
export const getPlayerToSAcceptedOn = (state: RootState) => getPlayer(state).tosAcceptedOn;

export const isPlayerActive = (state: RootState) => getPlayerStatus(state) === 'active';
export const isPlayerAuthenticated = (state: RootState) => Boolean(getPlayerToken(state));

export const getPlayerNotification = createSelector([getPlayer], player => ({
  email: player.emailNotifications,
  push: player.pushNotifications,
  hour: player.notificationHour,
}));

export function getPlayerFullName(state: RootState): string {
  const { firstName, lastName } = getPlayer(state);
  return `${firstName ?? ''} ${lastName ?? ''}`.trim();
}

/** "Ana M." */
export function getPlayerShortName(state: RootState): string {
  const { firstName, lastName } = getPlayer(state);
  const initial = lastName ? `${lastName.charAt(0).toUpperCase()}.` : '';
  return `${firstName ?? ''} ${initial}`.trim();
}

/** Percent of the way from the player's level to the next one; the last level is complete. */
export function getPlayerLevelProgress(state: RootState): number {
  const { gameLevel, globalScore } = getPlayer(state);
  if (!gameLevel?.nextLevel) return 100;
  return ((globalScore - gameLevel.nbPoints) / (gameLevel.nextLevel.nbPoints - gameLevel.nbPoints)) * 100;
}

export const getPlayerSegmentationOnDimension = (dimensionId: number) => (state: RootState) =>
  getPlayerSegmentation(state).find(group => group.dimensionId === dimensionId);

export const playerHasLanguage = (state: RootState) =>
  getPlayerSegmentationOnDimension(LANGUAGE)(state) !== undefined;
