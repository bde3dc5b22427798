import { PICTURE_SIZES } from '@/customization/pictureSizes';
import { getBundleVersion } from '@/platform/config/environment';
import { device } from '@/platform/system/device';
import { pushNotifications } from '@/platform/system/pushNotifications';
import { rejectAfter } from '@/utils/rejectAfter';
import { waitAtMost } from '@/utils/waitAtMost';
import { preloadImagesIntoCache } from '../imagePreloading';
import { getExtraInfo, getInstanceId } from '../selectors/app';
import { getCardList } from '../selectors/cards';
import { getLastEndingCampaign } from '../selectors/library';
import { isPlayerActive } from '../selectors/player';
import type { Thunk } from '../state';
import { actions as ambassadorActions } from './ambassador';
import {
  fetchAuthenticationSettings,
  fetchConfigurations,
  fetchDimensions,
  fetchExtraInfoLabel,
  fetchIsEnabledCodesAvailable,
  fetchPublicationStatus,
  initializationError,
  initializationFinished,
  initializationStarted,
  updateInitializationPercent,
} from './app';
import { fetchAvailableChallenges, fetchSummaryChallenges } from './battle';
import { fetchCoreData } from './cards';
import { fetchAvailableActivities, initializeReplay } from './library';
import { fetchMe, registerDevice } from './player';
import { signupFetchLanguages } from './signup';
import { setClientToSUrl, setVelmoraToSUrl } from './termsOfService';

/** How long a player waits for servers that do not answer. What arrives later still reaches the store. */
const TIME_LIMIT = 20_000;

/** Whoever has a feed from an earlier visit can go on with that, as without a connection. */
const TIME_LIMIT_WITH_FEED = 5_000;

/** No player is to wait longer for the central service: only a store's review has use for its answer. */
const CENTRAL_TIME_LIMIT = 5_000;

/** A store's review concerns phones only. */
const checkPublication: Thunk = (dispatch, getState) => {
  if (device.os === 'web') return undefined;
  const version = device.nativeVersion || getBundleVersion();
  return waitAtMost(CENTRAL_TIME_LIMIT, dispatch(fetchPublicationStatus(getInstanceId(getState()), version)));
};

const loadConfigurations: Thunk = async (dispatch, getState) => {
  await dispatch(fetchConfigurations());
  const { asked, polyglotLabelId } = getExtraInfo(getState());
  if (asked && polyglotLabelId) await dispatch(fetchExtraInfoLabel(polyglotLabelId));
};

const loadPlayer: Thunk = async (dispatch, getState) => {
  await dispatch(fetchMe());
  if (isPlayerActive(getState())) await dispatch(fetchCoreData());
};

/** The home feed points to the last campaign with its picture. */
const loadActivities: Thunk = async (dispatch, getState) => {
  await dispatch(fetchAvailableActivities());
  const url = getLastEndingCampaign(getState())?.activity?.cover?.url;
  await preloadImagesIntoCache([{ url, params: PICTURE_SIZES.TALL }]);
};

/** Asks the player nothing: only a permission that was given before counts. */
const registerPermittedDevice: Thunk = async dispatch => {
  const isPermitted =
    (await pushNotifications.checkPermissions()) && (await pushNotifications.requestPermissions());
  if (isPermitted) await dispatch(registerDevice);
};

const STEPS: Thunk[] = [
  checkPublication,
  dispatch => dispatch(initializationStarted()),
  loadConfigurations,
  dispatch => dispatch(ambassadorActions.getMe()),
  dispatch => dispatch(signupFetchLanguages()),
  dispatch => dispatch(fetchAuthenticationSettings()),
  dispatch => dispatch(fetchDimensions()),
  loadPlayer,
  dispatch => dispatch(initializeReplay()),
  dispatch => dispatch(fetchAvailableChallenges()),
  dispatch => dispatch(fetchIsEnabledCodesAvailable()),
  dispatch => dispatch(fetchSummaryChallenges({ filter: 0, start: 0, limit: 1 })),
  loadActivities,
  registerPermittedDevice,
  (dispatch, getState) => dispatch(setVelmoraToSUrl(getInstanceId(getState()))),
  (dispatch, getState) => dispatch(setClientToSUrl(getInstanceId(getState()))),
];

/**
 * Loads all that the first screens need, every step at once. It never rejects: a step that fails ends the waiting,
 * and the app goes on with what it has.
 */
export const initialize =
  (loaderSteps: Thunk[]): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const timeLimit = getCardList(getState()).isEmpty() ? TIME_LIMIT : TIME_LIMIT_WITH_FEED;
    const steps = [...loaderSteps, ...STEPS];
    let finished = 0;
    const run = async (step: Thunk) => {
      await dispatch(step);
      finished += 1;
      await dispatch(updateInitializationPercent((100 * finished) / steps.length));
    };
    try {
      await rejectAfter(timeLimit, Promise.all(steps.map(run)));
    } catch (error) {
      await dispatch(initializationError(String(error)));
    }
    await dispatch(initializationFinished());
  };
