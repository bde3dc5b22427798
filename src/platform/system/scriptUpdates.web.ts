import { wait } from '@/utils/wait';
import { referrer } from '../config/referrer';
import type { ScriptUpdates } from '../contracts';

/** Whoever has just signed in finds the page signed in. */
const TIME_TO_SAVE = 1_000;

/** Whether the server's page names other scripts than this one, which the browser has removed after running them. */
async function isReplaced(): Promise<boolean> {
  const response = await fetch(window.location.href, { cache: 'no-store' });
  const page = await response.text();
  const scripts = Array.from(document.scripts, script => script.getAttribute('src')).filter(
    Boolean,
  ) as string[];
  return page.includes('id="root"') && scripts.some(address => !page.includes(address));
}

export const scriptUpdates: ScriptUpdates = {
  label: async () => 'n/a',
  start: () => () => {},
  restart: async () => {},
  async renewPage() {
    try {
      // The company is taken from the referring page.
      if (!(await isReplaced()) || !referrer.keep()) return;
      await wait(TIME_TO_SAVE);
      window.location.reload();
    } catch {
      // Without a connection no newer version is known.
    }
  },
};
