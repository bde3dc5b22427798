import type { GetState } from './state';

interface Send {
  outcome: Promise<unknown>;
  presses: number;
}

/** What each store is sending, by name. It lives outside of the forms: one that is opened again must not send twice. */
const sends = new WeakMap<GetState, Map<string, Send>>();

/** Starts a send, or joins the one of this name that runs. Its result goes to the last press alone. */
export async function sendOnce<Result>(
  getState: GetState,
  name: string,
  start: () => Promise<Result>,
): Promise<Result | undefined> {
  const running = sends.get(getState) ?? new Map<string, Send>();
  sends.set(getState, running);
  const send = running.get(name) ?? { outcome: start(), presses: 0 };
  running.set(name, send);
  const press = ++send.presses;
  try {
    const result = await send.outcome;
    return press === send.presses ? (result as Result) : undefined;
  } finally {
    if (running.get(name) === send) running.delete(name);
  }
}
