import type { Referrer } from '../contracts';

const keyOf = (address: string) => `referrer of ${address}`;

export const referrer: Referrer = {
  address() {
    try {
      return sessionStorage.getItem(keyOf(document.referrer)) ?? document.referrer;
    } catch {
      return document.referrer;
    }
  },
  keep() {
    const key = keyOf(window.location.href);
    try {
      if (sessionStorage.getItem(key) !== null) return false;
      // The query may hold a token.
      sessionStorage.setItem(key, referrer.address().replace(/[?#].*/, ''));
      return true;
    } catch {
      return false;
    }
  },
};
