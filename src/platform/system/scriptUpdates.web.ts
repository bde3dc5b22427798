import { rejectAfter } from '@/utils/rejectAfter';
import { referrer } from '../config/referrer';
import type { ScriptUpdates } from '../contracts';

let save = async () => {};

/** A server that never answers must not hold up the next try to load a script. */
const PAGE_TIME_LIMIT = 10_000;

/** Whether the page on the server names other scripts than this one, apart from those that the app adds to it. */
async function isReplaced(): Promise<boolean> {
  const response = await rejectAfter(PAGE_TIME_LIMIT, fetch(window.location.href, { cache: 'no-store' }));
  const page = await response.text();
  const scripts = Array.from(document.querySelectorAll('script[defer]'), script =>
    script.getAttribute('src'),
  );
  // A hotspot's log-in page may answer in the server's place.
  return page.includes('id="root"') && !scripts.every(address => page.includes(String(address)));
}

export const scriptUpdates: ScriptUpdates = {
  label: async () => 'n/a',
  start: () => () => {},
  restart: async () => {},
  async renewPage() {
    try {
      if (!(await isReplaced())) return;
      await save();
      // The company is taken from the referring page.
      if (referrer.keep()) window.location.reload();
    } catch {
      // Without a connection no newer version is known.
    }
  },
  beforeRenewal(work) {
    save = work;
  },
};
