import { type ApiAction, pathOf, type RequestError } from '../actions/apiAction';
import type { RequestProgress } from '../reducers/requests';
import type { RootState } from '../state';

/** How far a read has gone; nothing when this very thing was not the last that its type asked for. */
export function getProgress(state: RootState, request: ApiAction): RequestProgress | undefined {
  const progress = state.requests[request.type];
  return progress?.path === pathOf(request) ? progress : undefined;
}

/** Whether all these replies are there, and if not, why the first of them failed. */
export function getOutcome(state: RootState, requests: readonly ApiAction[]) {
  const missing = requests.filter(request => !getProgress(state, request)?.isAnswered);
  const error: RequestError | undefined = missing
    .map(request => getProgress(state, request)?.error)
    .find(Boolean);
  return { isLoaded: missing.length === 0, error };
}

const asksFor = (request: ApiAction) => (entry: ApiAction) =>
  entry.type === request.type && pathOf(entry) === pathOf(request);

/** Sent and not answered yet, or waiting in the saved queue. */
export const isOnItsWay = (state: RootState, request: ApiAction) =>
  getProgress(state, request)?.phase === 'start' || state.app.actionQueue.some(asksFor(request));

/** Got no answer, and is the first in the saved queue, which waits for the next change of the connection. */
export const isStuck = (state: RootState, request: ApiAction) =>
  getProgress(state, request)?.phase !== 'start' && state.app.actionQueue.take(1).some(asksFor(request));
