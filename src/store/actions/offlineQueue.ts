import { hash } from 'immutable';
import { crashReporter } from '@/platform/crashReporter';
import { type BusinessError, NETWORK_FAILURE, NO_REQUEST_URL } from '../errors';
import { getPlayerToken } from '../selectors/player';
import type { Dispatch, GetState, RootState, Thunk } from '../state';
import type { ApiAction, ApiResult, QueuedAction } from './apiAction';

export const UPDATE_ACTION_QUEUE = 'UPDATE_ACTION_QUEUE';
export const SHIFT_QUEUE = 'SHIFT_QUEUE';
export const MARK_QUEUE_HEAD = 'MARK_QUEUE_HEAD';
export const START_DEQUEUE = 'START_DEQUEUE';
export const END_DEQUEUE = 'END_DEQUEUE';
export const CONNECTION_CHANGED = 'CONNECTION_CHANGED';

export const appendToQueue = (entry: QueuedAction) => ({ type: UPDATE_ACTION_QUEUE, payload: entry });
/** Drops the entry that was sent. A log-out may have emptied the queue meanwhile: then nothing is dropped. */
export const shiftQueue = (entry: QueuedAction) => ({ type: SHIFT_QUEUE, payload: entry });
/** Notes under which token the head was refused. */
export const markQueueHead = (entry: QueuedAction, refusedUnder: number) => ({
  type: MARK_QUEUE_HEAD,
  payload: { entry, refusedUnder },
});
export const startDequeue = () => ({ type: START_DEQUEUE });
export const endDequeue = () => ({ type: END_DEQUEUE });
export const connectionChanged = (isOffline: boolean) => ({ type: CONNECTION_CHANGED, payload: isOffline });

/** The next entry that may go out now: only while the player who filled the queue is known to be signed in. */
function getNextEntry({ app, player }: RootState): QueuedAction | undefined {
  return app.isOffline || app.isQueueHeld || !player.token ? undefined : app.actionQueue.first();
}

/** Sends one entry; `isAnswered` tells whether it can leave the queue. */
async function sendEntry(entry: QueuedAction, dispatch: Dispatch, getState: GetState) {
  const token = hash(getPlayerToken(getState()));
  try {
    const result = await dispatch(entry as ApiAction);
    if (!result.error) return { result, isAnswered: true };
    const { message, statusCode } = result.payload as BusinessError;
    const { refusedUnder = token } = entry.meta;
    // An expired token is refused at every try: the entry waits for the player to sign in again.
    const isWaitingForToken = statusCode === 401 && refusedUnder === token;
    if (isWaitingForToken && !entry.meta.refusedUnder) await dispatch(markQueueHead(entry, token));
    return { result, isAnswered: message !== NETWORK_FAILURE && !isWaitingForToken };
  } catch (error) {
    if ((error as Error).message === NO_REQUEST_URL) return { isAnswered: false };
    // A reply that a reducer cannot take would be refused for ever, and the writes behind it would never go out.
    console.error(error);
    crashReporter.captureException(error);
    return { isAnswered: true };
  }
}

/** The stores whose queue is being sent, and whether they were asked to send it meanwhile. */
const drains = new WeakMap<GetState, { isAskedAgain: boolean }>();

/**
 * Sends the queue, one entry at a time, until it is empty or its head has to wait. Gives the result of the first
 * entry sent.
 */
export const dispatchActionsInQueue: Thunk<Promise<ApiResult | undefined>> = async (dispatch, getState) => {
  const running = drains.get(getState);
  if (running) running.isAskedAgain = true;
  if (running || getState().app.isDequeuing || !getNextEntry(getState())) return undefined;

  const drain = { isAskedAgain: false };
  drains.set(getState, drain);
  let first: ApiResult | undefined;
  try {
    await dispatch(startDequeue());
    for (let entry = getNextEntry(getState()); entry; entry = getNextEntry(getState())) {
      drain.isAskedAgain = false;
      const { result, isAnswered } = await sendEntry(entry, dispatch, getState);
      first ??= result;
      if (isAnswered) await dispatch(shiftQueue(entry));
      else if (!drain.isAskedAgain) break;
    }
  } finally {
    // Both in one tick: an entry queued from here on starts a new drain.
    drains.delete(getState);
    await dispatch(endDequeue());
  }
  return first;
};

export const updateActionQueue =
  (entry: QueuedAction): Thunk<Promise<ApiResult | undefined>> =>
  async dispatch => {
    await dispatch(appendToQueue(entry));
    return dispatch(dispatchActionsInQueue);
  };

export const updateIsOffline =
  (isOffline: boolean): Thunk<Promise<ApiResult | undefined>> =>
  async dispatch => {
    await dispatch(connectionChanged(isOffline));
    return dispatch(dispatchActionsInQueue);
  };
