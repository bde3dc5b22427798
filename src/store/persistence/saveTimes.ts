/** The steps of one request are saved together. */
const SAVE_DELAY = 200;
/** After a failure. A disk that is full stays so for long: each further try waits twice as long, up to the last. */
const FIRST_RETRY = 1_000;
const LAST_RETRY = 30_000;

/** Has `save` run when it is time, one after the other: an older state must not be written last. */
export function createSaveTimes(save: (pause: () => Promise<void> | void) => Promise<void>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastSave = Promise.resolve();
  let retryDelay = FIRST_RETRY;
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

  async function trySave() {
    try {
      await save(pause);
      retryDelay = FIRST_RETRY;
    } catch {
      saveSoon(retryDelay);
      retryDelay = Math.min(2 * retryDelay, LAST_RETRY);
    }
  }

  function saveNow() {
    clearTimeout(timer);
    timer = undefined;
    lastSave = lastSave.then(trySave);
    return lastSave;
  }

  function saveSoon(delay = SAVE_DELAY) {
    timer ??= setTimeout(saveNow, delay);
  }

  return {
    saveNow,
    saveSoon,
    /** Saves without a pause. */
    async flush() {
      flushes += 1;
      resume();
      await saveNow();
      flushes -= 1;
    },
  };
}
