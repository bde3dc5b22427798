import { is } from 'immutable';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { device } from '@/platform/system/device';
import type { Player } from '../records/player';
import type { AppStore, RootState } from '../state';
import { VERSION } from './migrations';
import { createEntryWriter } from './savedEntry';
import { createSaveTimes } from './saveTimes';
import { keepToken, withoutToken } from './token';
import { writeState } from './writeState';

/** Whose token the key store holds, as far as a start could tell. */
export interface KeyOwners {
  /** Undefined has the first save set it right. */
  kept?: Player;
  /** Until somebody signs in, the next start needs this player to find the token. */
  locked?: Player;
}

/** In a browser the queue lives as long as its page: of two tabs that restored it, each would send everything. */
const keepsQueue = () => device.os !== 'web';

/** No request outlives the app: how far they and the queue have gone is not saved, and calls for no save. */
function toSaved({ requests: _, ...slices }: RootState) {
  const app = slices.app.remove('isDequeuing');
  return { ...slices, app: keepsQueue() ? app : app.remove('actionQueue') };
}
type SavedState = ReturnType<typeof toSaved>;

const isUnchanged = (state: SavedState, saved: SavedState) =>
  (Object.keys(state) as (keyof SavedState)[]).every(name => is(state[name], saved[name]));

/** A kill must neither lose a write nor have it sent twice, nor bring back a player who has left. */
const isUrgent = ({ app, player }: RootState, last: RootState) =>
  player.token !== last.player.token || (keepsQueue() && app.actionQueue !== last.app.actionQueue);

/** Saves the store's state after each change. Gives the function that does so without a pause. */
export function saveChanges(store: AppStore, { kept, locked }: KeyOwners): () => Promise<void> {
  const write = createEntryWriter(withoutToken(store.getState().player).token);
  let last = store.getState();
  let saved: SavedState | undefined;
  let hasFailed = false;

  /** Once in a run: a disk that is full stays so for long. */
  function report(error: unknown) {
    if (!hasFailed) crashReporter.captureException(error);
    hasFailed = true;
  }

  const { flush, saveNow, saveSoon } = createSaveTimes(async pause => {
    const state = toSaved(store.getState());
    if (saved && isUnchanged(state, saved)) return;
    const owner = locked ?? state.player;
    const player = withoutToken(owner);
    try {
      await keepToken(owner, kept);
      kept = owner;
    } catch (error) {
      // The state is saved all the same, and the next save tries again.
      report(error);
    }
    try {
      await write(await writeState({ ...state, player }, VERSION, pause), player.token);
      saved = state;
    } catch (error) {
      report(error);
      throw error;
    }
  });

  store.subscribe(() => {
    const state = store.getState();
    if (state.player.token) locked = undefined;
    if (isUrgent(state, last)) saveNow();
    else saveSoon();
    last = state;
  });
  saveSoon();
  return flush;
}
