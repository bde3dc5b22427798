import { setTimeout as wait } from 'node:timers/promises';
import { json, Reply } from './http.ts';

/** What a test asks of a route, to see how the app bears it. */
export interface Fault {
  /** The start of the paths that it holds for; every path without one. */
  path?: string;
  method?: string;
  /** In milliseconds, before anything else happens. */
  delay?: number;
  /** Answers with this status in place of the real reply. */
  status?: number;
  /** Sent as the body with `status`, or with 200. */
  body?: unknown;
  /** Answers with this web page, as a hotspot does that wants a log-in first. */
  page?: string;
  /** Takes the request and closes the line without an answer. */
  isCutOff?: boolean;
  /** How many requests it holds for; all of them without a number. */
  times?: number;
}

export class Faults {
  #faults: Fault[] = [];

  set(faults: Fault[]) {
    this.#faults = faults.map(fault => ({ ...fault }));
  }

  /** Waits, and gives the reply that takes the real one's place, if any. */
  async meet(method: string, path: string): Promise<Reply | 'cut off' | undefined> {
    const fault = this.#faults.find(
      wanted =>
        wanted.times !== 0 && path.startsWith(wanted.path ?? '') && (wanted.method ?? method) === method,
    );
    if (!fault) return undefined;
    if (fault.times) fault.times -= 1;
    // A delay that nobody waits for any more keeps no process alive.
    if (fault.delay) await wait(fault.delay, undefined, { ref: false });
    if (fault.isCutOff) return 'cut off';
    if (fault.page) return new Reply(200, fault.page, 'text/html');
    if (fault.status === undefined && fault.body === undefined) return undefined;
    return json(fault.body ?? { error: { message: 'Refused on request' } }, fault.status ?? 200);
  }
}
