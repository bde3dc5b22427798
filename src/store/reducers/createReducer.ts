import type { Action } from '../actions/apiAction';
import { withoutGaps } from '../records/record';

/** Declared as a method, so that a handler may name the exact action that its type brings. */
export type Handler<S> = { handle(state: S, action: Action): S }['handle'];

/** A slice's reducer from one handler for each action type; every other action leaves the slice as it is. */
export function createReducer<S>(initial: S, handlers: Record<string, Handler<S>>) {
  return (state: S = initial, action: Action): S => {
    const handle = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined;
    return handle ? handle(state, action) : state;
  };
}

/** Handles a request's reply; its start and its failure leave the slice as it is. */
export const onSuccess =
  <S>(handle: Handler<S>): Handler<S> =>
  (state, action) =>
    action.meta?.phase === 'success' ? handle(state, action) : state;

export interface PhaseHandlers<S> {
  start?: Handler<S>;
  success?: Handler<S>;
  failure?: Handler<S>;
  /** Runs after the success or the failure. */
  finish?: Handler<S>;
}

export const typedHandle =
  <S>({ start, success, failure, finish }: PhaseHandlers<S>): Handler<S> =>
  (state, action) => {
    const run = (handle: Handler<S> | undefined, from: S) => (handle ? handle(from, action) : from);
    switch (action.meta?.phase) {
      case 'start':
        return run(start, state);
      case 'success':
        return run(finish, run(success, state));
      case 'failure':
        return run(finish, run(failure, state));
      default:
        return state;
    }
  };

/** Handles a reply that must be a list, without the gaps in it; anything else leaves the slice as it is. */
export const onList = <S>(handle: (state: S, items: unknown[], action: Action) => S): Handler<S> =>
  onSuccess((state, action) => {
    if (!Array.isArray(action.payload)) return state;
    return handle(state, withoutGaps(action.payload), action);
  });

/** Handles a reply that must be an object; anything else leaves the slice as it is. */
export const onObject = <S>(
  handle: (state: S, reply: Readonly<Record<string, unknown>>, action: Action) => S,
): Handler<S> =>
  onSuccess((state, action) => {
    const { payload } = action;
    const isObject = typeof payload === 'object' && payload !== null && !Array.isArray(payload);
    return isObject ? handle(state, payload as Record<string, unknown>, action) : state;
  });
