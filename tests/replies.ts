import type { Action, ActionMeta } from '@/store/actions/apiAction';

/** The action by which a request of this type reports the server's reply. */
export const reply = (type: string, payload?: unknown, meta: ActionMeta = {}): Action => ({
  type,
  payload,
  meta: { phase: 'success', ...meta },
});

export const failure = (type: string, error?: unknown): Action => reply(type, error, { phase: 'failure' });
