import { List } from 'immutable';
import type { Action } from '../actions/apiAction';
import type { RootState } from '../state';

/** Replies that bring a player also bring the token that is theirs. */
const getRepliedToken = ({ meta, payload }: Action) =>
  meta?.phase === 'success'
    ? (payload as { token?: { id?: unknown } | null } | null | undefined)?.token?.id
    : undefined;

/** Whether the store has held another player's or another company's data until now. */
export const hasChangedHands = ({ app: before }: RootState, { app: after }: RootState) =>
  after.instanceId !== before.instanceId ||
  (before.queueOwner !== null && after.queueOwner !== before.queueOwner);

/**
 * The offline queue belongs to the player who filled it: it rests while a token may be somebody else's, and
 * another player's sign-in empties it.
 */
export function settleQueueOwner(before: RootState | undefined, after: RootState, action: Action): RootState {
  const { app, player } = after;
  if (!player.token) return after;
  if (player.id && getRepliedToken(action) === player.token) {
    const isOwner = app.queueOwner === null || app.queueOwner === player.id;
    const settled = app.merge({
      queueOwner: player.id,
      isQueueHeld: false,
      signInCount: app.signInCount + 1,
    });
    return { ...after, app: isOwner ? settled : settled.merge({ actionQueue: List(), isDequeuing: false }) };
  }
  if (player.token === before?.player.token) return after;
  return { ...after, app: app.set('isQueueHeld', true) };
}
