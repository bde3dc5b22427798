import type { Links } from '../contracts';

export const links: Links = {
  async open(address) {
    const { protocol, href } = new URL(address, window.location.href);
    if (protocol === 'mailto:' || protocol === 'tel:') {
      window.location.href = href;
      return;
    }
    // Addresses come from servers too: one that holds a script is not opened.
    if (protocol !== 'https:' && protocol !== 'http:') throw new Error(`Can't open ${protocol}`);
    const tab = window.open(href);
    if (!tab) throw new Error('The browser did not open a tab');
    tab.opener = null;
  },
  launchAddress: async () => document.referrer,
  subscribe: () => () => {},
};
