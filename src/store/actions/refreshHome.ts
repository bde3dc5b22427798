import type { Thunk } from '../state';
import { fetchAvailableChallenges } from './battle';
import { fetchCoreData, isFeedOld } from './cards';
import { together } from './sequence';

/** Brings the home feed up to date. Its new result cards need the challenges too. */
export const refreshHome = () => together(fetchCoreData(), fetchAvailableChallenges());

/** For a player who comes to what the feed has told some time ago: much may have been played elsewhere since. */
export const refreshOldHome: Thunk<Promise<unknown>> = async (dispatch, getState) =>
  isFeedOld(getState) ? dispatch(refreshHome()) : undefined;
