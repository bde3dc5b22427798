interface Send<Result> {
  outcome: Promise<Result>;
  presses: number;
}

/** What is being sent, by name. It lives outside of the forms: one that is left and opened again must not send twice. */
const running = new Map<string, Send<unknown>>();

/** Starts a send, or joins the one of this name that runs. Its result goes to the last press alone. */
export async function sendOnce<Result>(
  name: string,
  start: () => Promise<Result>,
): Promise<Result | undefined> {
  const send = (running.get(name) as Send<Result> | undefined) ?? { outcome: start(), presses: 0 };
  running.set(name, send);
  const press = ++send.presses;
  try {
    const result = await send.outcome;
    return press === send.presses ? result : undefined;
  } finally {
    if (running.get(name) === send) running.delete(name);
  }
}
