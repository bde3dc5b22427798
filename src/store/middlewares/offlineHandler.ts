import type { Middleware } from 'redux';
import { device } from '@/platform/system/device';
import { type Action, type ApiAction, isRead, type QueuedAction } from '../actions/apiAction';
import { updateActionQueue } from '../actions/offlineQueue';
import type { Dispatch, RootState } from '../state';

export function removeBeforeFromAction<A extends Partial<Action>>(value: A): A {
  return value.meta?.before ? { ...value, meta: { ...value.meta, before: null } } : value;
}

/**
 * Runs an action's local step first, so that the state changes at once, and leads a write that must survive a
 * lost connection into the queue. All else goes on in the same tick: two triggers of the queue must see
 * each other, and the restored state must be there when the app is drawn.
 */
export const offlineHandlerMiddleware: Middleware<object, RootState> = store => {
  const dispatch = store.dispatch as Dispatch;
  /** Settles when all writes so far are in the queue. */
  let entered = Promise.resolve();

  /** Local steps differ in length: a write waits for its own, and for the writes dispatched before it. */
  async function enqueue(action: QueuedAction, localStep: unknown) {
    const entry = { ...action, meta: { ...action.meta, isInQueue: true } };
    const turn = Promise.all([entered, localStep]).then(() => ({ sent: dispatch(updateActionQueue(entry)) }));
    entered = Promise.allSettled([entered, turn]).then(() => {});
    return (await turn).sent;
  }

  return next => async value => {
    const action = value as Partial<Action>;
    const { before, isInQueue, offline, phase } = action.meta ?? {};
    if (phase === 'start') return next(action);
    const localStep = before && dispatch(before.action(...before.args) as Action);
    const bare = removeBeforeFromAction(action);
    // In a browser only writes wait: a save without an answer must not hold up the home feed.
    const mayQueue = device.os !== 'web' || !isRead(action as ApiAction);
    if (offline && !isInQueue && mayQueue) return enqueue(bare as QueuedAction, localStep);
    if (localStep) await localStep;
    return next(bare);
  };
};
