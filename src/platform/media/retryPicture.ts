import { connectivity } from '../system/connectivity';

/** A picture that is missing after so many tries is gone. */
const LIMIT = 3;

const tries = new WeakMap<object, number>();

/** For a picture that could not be had: loads it once more when the server answers next. */
export function retryPicture(view: object, load: () => unknown) {
  const count = tries.get(view) ?? 0;
  if (count === LIMIT) return;
  tries.set(view, count + 1);
  const stop = connectivity.onAnswer(() => {
    stop();
    load();
  });
}
