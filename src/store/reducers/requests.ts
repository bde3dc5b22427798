import type { Action, Phase, RequestError } from '../actions/apiAction';

/** How far the newest request of one type has gone. */
export interface RequestProgress {
  /** What was asked for: of a type's requests, the store may hold the reply to one only. */
  path: string;
  phase: Phase;
  transaction?: string;
  /** Whether the reply to this very path is there. A further try that fails does not take it away. */
  isAnswered: boolean;
  /** Why the last try failed. */
  error?: RequestError;
}

/** By the type of the request. It is not saved: no request outlives the app. */
export type Requests = Readonly<Record<string, RequestProgress>>;

function follow(held: RequestProgress | undefined, { payload, meta = {} }: Action) {
  const { path = '', phase = 'start', transaction } = meta;
  const isSame = held?.path === path;
  if (phase === 'start') return { ...(isSame ? held : { path, isAnswered: false }), phase, transaction };
  // The outcome of an earlier request, for something else.
  if (!isSame) return held;
  const isNewest = transaction === held.transaction;
  if (phase === 'success') {
    return { path, transaction: held.transaction, phase: isNewest ? phase : held.phase, isAnswered: true };
  }
  return isNewest ? { ...held, phase, error: payload as RequestError } : held;
}

export function requestsReducer(requests: Requests = {}, action: Action): Requests {
  const { drops, path } = action.meta ?? {};
  if (drops?.some(type => type in requests)) {
    return Object.fromEntries(Object.entries(requests).filter(([type]) => !drops.includes(type)));
  }
  if (!path || !action.meta?.phase) return requests;
  const held = requests[action.type];
  const next = follow(held, action);
  return next === held || !next ? requests : { ...requests, [action.type]: next };
}
