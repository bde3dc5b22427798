import type { RootState } from '../state';
import { REBUILT, type Values } from './codec';

/**
 * Slices as they stand in the saved text, before records are made of them. All that an older version has stored
 * is still there; what a record lacks by now, or has too much, needs no migration.
 */
export type StoredState = { [slice in keyof RootState]?: Values };

export type Migration = (state: StoredState) => StoredState;
export type Change = (stored: Values) => Values;

export const fieldsOf = (stored: unknown) => (stored ?? {}) as Values;
export const toList = (items: unknown[]) => ({ $: 'list', v: items });
export const itemsOf = (stored: unknown) =>
  (Array.isArray(stored) ? stored : (fieldsOf(stored).v ?? [])) as Values[];
export const rebuilt = (type: string, stored: unknown) => ({ ...fieldsOf(stored), $: type, [REBUILT]: true });

/** Changes a slice; a missing one stays missing. */
export const on =
  (name: keyof RootState, change: Change): Migration =>
  state =>
    state[name] ? { ...state, [name]: change(state[name]) } : state;

export const pipe =
  <T>(...steps: ((stored: T) => T)[]) =>
  (stored: T): T =>
    steps.reduce((reached, step) => step(reached), stored);

/** Changes a part of a record, where it has one. */
export const part =
  (field: string, change: (stored: Values) => unknown): Change =>
  stored =>
    stored[field] ? { ...stored, [field]: change(fieldsOf(stored[field])) } : stored;

export const each = (field: string, change: Change) => part(field, list => toList(itemsOf(list).map(change)));

/** Gives a field that has no value one. */
export const fill =
  (field: string, value: unknown): Change =>
  stored => ({ ...stored, [field]: stored[field] ?? value });
