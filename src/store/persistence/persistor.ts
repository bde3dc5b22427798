import { referrerLabel } from '@/platform/config/settings';
import type { Unsubscribe } from '@/platform/contracts';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { persistStorage } from '@/platform/storage/persistStorage';
import { device } from '@/platform/system/device';
import { rejectAfter } from '@/utils/rejectAfter';
import { retry } from '@/utils/retry';
import type { Player } from '../records/player';
import type { AppStore, RootState } from '../state';
import { VERSION } from './migrations';
import { holdsSignIn, readState } from './readState';
import { keepToken, withoutToken, withToken } from './token';
import { writeState } from './writeState';

/** The app draws after this time at the latest; what is read later is dropped. */
const RESTORE_LIMIT = 60_000;
const READ_PAUSE = 200;
/** The steps of one request are saved together. */
const SAVE_DELAY = 200;
/** After a failure, for example on a full disk. */
const RETRY_DELAY = 30_000;

export const RESTORE_STATE = 'RESTORE_STATE';
export const restoreState = (slices: Partial<RootState>) => ({ type: RESTORE_STATE, slices });

/** In the browser each instance that opens the app has a state of its own. */
const getKey = () => [referrerLabel(), 'root'].filter(Boolean).join('-');

/** Saves the store's state on the device, and restores it. */
interface Persistor {
  /** Until then nothing may be drawn from the store. */
  isRestored(): boolean;
  subscribe(listener: () => void): Unsubscribe;
  restore(): Promise<void>;
  /** Saves what has changed without a pause, for when the app is left; settles when it is saved or cannot be. */
  flush(): Promise<void>;
}

/** `isSecretKnown`: the key store has not failed, so that a token which belongs to nobody can be removed. */
async function read(initial: RootState): Promise<{ slices?: Partial<RootState>; isSecretKnown: boolean }> {
  // To take a failure for "nothing stored" would have the first save overwrite everything.
  const text = await retry(() => persistStorage.getItem(getKey()), READ_PAUSE, RESTORE_LIMIT);
  if (text === null) return { isSecretKnown: true };
  const { player: stored = initial.player, ...slices } = readState(text, initial);
  const player = await withToken(stored).catch(() => undefined);
  return { slices: { ...slices, player: player ?? initial.player }, isSecretKnown: player !== undefined };
}

/** No request outlives the app: how far they have gone is not saved, and calls for no save. */
const isUnchanged = (state: RootState, saved: RootState) =>
  (Object.keys(state) as (keyof RootState)[]).every(
    name => name === 'requests' || state[name] === saved[name],
  );

export function createPersistor(store: AppStore): Persistor {
  const listeners = new Set<() => void>();
  let isRestored = false;
  let saved: RootState | undefined;
  /** The player whose token the key store holds; undefined has the first save set it right. */
  let kept: Player | undefined = store.getState().player;
  let hasSignedIn = false;
  let hasFailed = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastSave = Promise.resolve();
  /** How many `flush` calls run. */
  let flushes = 0;
  let resume = () => {};

  /** Phones stop timers when the app is left: `flush` ends the pause. */
  const pause = () =>
    flushes > 0
      ? undefined
      : new Promise<void>(resolve => {
          resume = resolve;
          setTimeout(resolve, 0);
        });

  /** Once in a run: a disk that is full stays so for long. */
  function report(error: unknown) {
    if (!hasFailed) crashReporter.captureException(error);
    hasFailed = true;
  }

  /** A browser's tabs share one entry: one that still shows the landing must leave another's sign-in alone. */
  const isSignedInElsewhere = async () =>
    device.os === 'web' && !hasSignedIn && holdsSignIn(await persistStorage.getItem(getKey()));

  async function save() {
    const state = store.getState();
    if (!isRestored || (saved && isUnchanged(state, saved))) return;
    const { requests: _, ...slices } = state;
    const { player } = slices;
    try {
      await keepToken(player, kept);
      kept = player;
    } catch (error) {
      // The state is saved all the same, and the next save tries again.
      report(error);
    }
    try {
      const text = await writeState({ ...slices, player: withoutToken(player) }, VERSION, pause);
      if (!(await isSignedInElsewhere())) await persistStorage.setItem(getKey(), text);
      saved = state;
    } catch (error) {
      report(error);
      schedule(RETRY_DELAY);
    }
  }

  /** One after the other: an older state must not be written last. */
  function saveInTurn() {
    clearTimeout(timer);
    timer = undefined;
    lastSave = lastSave.then(save);
    return lastSave;
  }

  async function flush() {
    flushes += 1;
    resume();
    await saveInTurn();
    flushes -= 1;
  }

  function schedule(delay: number) {
    timer ??= setTimeout(saveInTurn, delay);
  }

  function followStore() {
    let queue = store.getState().app.actionQueue;
    const onChange = () => {
      const { app, player } = store.getState();
      hasSignedIn ||= Boolean(player.token);
      // A kill must neither lose a write nor have it sent twice.
      if (app.actionQueue !== queue) saveInTurn();
      else schedule(SAVE_DELAY);
      queue = app.actionQueue;
    };
    store.subscribe(onChange);
    onChange();
  }

  return {
    flush,
    isRestored: () => isRestored,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    async restore() {
      try {
        const { slices, isSecretKnown } = await rejectAfter(RESTORE_LIMIT, read(store.getState()));
        if (isSecretKnown) kept = undefined;
        if (slices) await store.dispatch(restoreState(slices));
      } catch (error) {
        // The app starts anew, and the next save takes the place of what could not be read.
        crashReporter.captureException(error);
      }
      isRestored = true;
      followStore();
      for (const listener of listeners) listener();
    },
  };
}
