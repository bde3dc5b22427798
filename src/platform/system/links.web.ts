import type { Links } from '../contracts';
import { digest } from '../reporting/digest';

const USED_REFERRER = 'used-referrer';

/** The referring page outlives a reload, and its token would sign in again whoever has left since. */
async function takeReferrer(): Promise<string> {
  const { referrer } = document;
  try {
    const mark = await digest.sha256(referrer);
    if (sessionStorage.getItem(USED_REFERRER) === mark) return '';
    sessionStorage.setItem(USED_REFERRER, mark);
  } catch {
    // A browser that keeps nothing for the page must still let its player in.
  }
  return referrer;
}

export const links: Links = {
  async open(address) {
    const { protocol, href } = new URL(address, window.location.href);
    if (protocol === 'mailto:' || protocol === 'tel:') {
      window.location.href = href;
      return;
    }
    // Asked for with "noopener", a tab that was blocked could not be told from one that was opened.
    const tab = window.open(href);
    if (!tab) throw new Error('The browser did not open a tab');
    tab.opener = null;
  },
  launchAddress: takeReferrer,
  subscribe: () => () => {},
};
