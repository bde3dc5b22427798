import { isRead } from './actions/apiAction';
import { CREATE_CHALLENGE, DECLINE_CHALLENGE } from './actions/battle';
import { SAVE_REPLAY } from './actions/library';
import type { RootState } from './state';

/** These results are sent at once; all others wait for their turn in the queue. */
export const UNQUEUED_RESULTS = [CREATE_CHALLENGE, DECLINE_CHALLENGE, SAVE_REPLAY];

/** Whether something that the player has done still waits, or is on its way to the server. */
export const hasWaitingWrites = ({ app, requests }: RootState) =>
  app.actionQueue.some(entry => !isRead(entry)) ||
  UNQUEUED_RESULTS.some(type => requests[type]?.phase === 'start');
