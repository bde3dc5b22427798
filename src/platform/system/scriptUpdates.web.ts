import { rejectAfter } from '@/utils/rejectAfter';
import { referrer } from '../config/referrer';
import type { ScriptUpdates } from '../contracts';

let prepare = async () => true;

/** Another server behind the same address may still give out the old page, which must not be opened without end. */
const PAUSE_BETWEEN_RENEWALS = 60_000;

/** A server that never answers must not hold up the next try to load a script. */
const PAGE_TIME_LIMIT = 10_000;

/** The scripts that the page came with, apart from those that the app adds to it. */
const getScripts = () =>
  Array.from(document.querySelectorAll('script[defer]'), script => String(script.getAttribute('src')));

/** Whether the page on the server names other scripts than this one. */
async function isReplaced(): Promise<boolean> {
  const response = await rejectAfter(PAGE_TIME_LIMIT, fetch(window.location.href, { cache: 'no-store' }));
  const page = await response.text();
  // A hotspot's log-in page may answer in the server's place.
  return page.includes('id="root"') && !getScripts().every(address => page.includes(address));
}

export const scriptUpdates: ScriptUpdates = {
  label: async () => 'n/a',
  start: () => () => {},
  restart: async () => {},
  async renewPage() {
    const key = `left ${getScripts()}`;
    try {
      if (Date.now() - Number(sessionStorage.getItem(key)) < PAUSE_BETWEEN_RENEWALS) return;
      if (!(await isReplaced()) || !(await prepare())) return;
      sessionStorage.setItem(key, String(Date.now()));
      // The company is taken from the referring page.
      referrer.keep();
      window.location.reload();
    } catch {
      // Without a connection no newer version is known, and without a storage the company would be lost.
    }
  },
  beforeRenewal(work) {
    prepare = work;
  },
};
