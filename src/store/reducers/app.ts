import { List } from 'immutable';
import * as appActions from '../actions/app';
import * as queueActions from '../actions/offlineQueue';
import { App, type AppFields, Configuration } from '../records/app';
import { GameLevel } from '../records/player';
import { AuthenticationSettings, SegmentationDimension } from '../records/signup';
import { createReducer, type Handler, onList, onSuccess } from './createReducer';

const setTo =
  <K extends keyof AppFields>(field: K, value: AppFields[K]): Handler<App> =>
  app =>
    app.set(field, value);

/** Keeps the records made from a reply in place of those held. */
const keepList = <K extends keyof AppFields>(field: K, type: (input: unknown) => unknown): Handler<App> =>
  onList((app, items) => app.set(field, List(items.map(item => type(item))) as AppFields[K]));

const keepText = (field: 'extraInfoLabel' | 'publicationStatus'): Handler<App> =>
  onSuccess((app, { payload }) => (typeof payload === 'string' ? app.set(field, payload) : app));

export const appReducer = createReducer<App>(App(), {
  [queueActions.CONNECTION_CHANGED]: (app, { payload }: ReturnType<typeof queueActions.connectionChanged>) =>
    app.set('isOffline', payload),
  [queueActions.UPDATE_ACTION_QUEUE]: (app, { payload }: ReturnType<typeof queueActions.appendToQueue>) =>
    app.set('actionQueue', app.actionQueue.push(payload)),
  [queueActions.SHIFT_QUEUE]: (app, { payload }: ReturnType<typeof queueActions.shiftQueue>) =>
    app.actionQueue.first() === payload ? app.set('actionQueue', app.actionQueue.shift()) : app,
  [queueActions.MARK_QUEUE_HEAD]: (
    app,
    { payload: { entry, refusedIn } }: ReturnType<typeof queueActions.markQueueHead>,
  ) => {
    if (app.actionQueue.first() !== entry) return app;
    const marked = { ...entry, meta: { ...entry.meta, refusedIn } };
    return app.set('actionQueue', app.actionQueue.set(0, marked));
  },
  [queueActions.START_DEQUEUE]: setTo('isDequeuing', true),
  [queueActions.END_DEQUEUE]: setTo('isDequeuing', false),

  [appActions.INITIALIZATION_STARTED]: setTo('initializing', true),
  [appActions.INITIALIZATION_FINISHED]: setTo('initializing', false),
  [appActions.UPDATE_INITIALIZATION_PERCENT]: (
    app,
    { percent }: ReturnType<typeof appActions.updateInitializationPercent>,
  ) => app.set('initializationPercent', percent),
  [appActions.SET_NOTIFICATION_POPUP_STATUS]: setTo('notificationPopupDisplayed', true),
  [appActions.SET_LOADER_IMAGES_PRELOADED_STATUS]: setTo('loaderImagesArePreloaded', true),
  [appActions.SET_VELMORA_TOS_URL]: (app, { url }: ReturnType<typeof appActions.velmoraToSUrl>) =>
    app.set('velmoraTosUrl', url),
  [appActions.SET_CLIENT_TOS_URL]: (app, { url }: ReturnType<typeof appActions.clientToSUrl>) =>
    app.set('clientTosUrl', url),

  // The root reducer lets only a usable identifier through, and empties everything else first.
  [appActions.FETCH_INSTANCE_BY_CODE]: onSuccess((app, { payload }) =>
    app.set('instanceId', (payload as appActions.InstanceReply).identifier),
  ),
  [appActions.FETCH_PUBLICATION_STATUS]: keepText('publicationStatus'),
  [appActions.FETCH_EXTRA_INFO_LABEL]: keepText('extraInfoLabel'),
  [appActions.FETCH_IS_ENABLED_CODES_AVAILABLE]: onSuccess((app, { payload }) =>
    app.set('isEnabledCodesAvailable', payload === true),
  ),
  [appActions.FETCH_CONFIGURATIONS]: keepList('configurations', Configuration),
  [appActions.FETCH_DIMENSIONS]: keepList('segmentationDimensions', SegmentationDimension),
  [appActions.FETCH_AUTHENTICATION_SETTINGS]: keepList('authenticationSettings', AuthenticationSettings),
  [appActions.FETCH_AVAILABLE_GAME_LEVELS]: keepList('gameLevels', GameLevel),
});
