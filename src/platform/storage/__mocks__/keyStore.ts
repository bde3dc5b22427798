import type { KeyStore } from '../../contracts';
import { savedState } from './savedState';

/** As on a phone. */
export const keyStore: KeyStore = {
  isAvailable: true,
  read: key => savedState.getItem(`secret ${key}`),
  write: (key, value) => savedState.setItem(`secret ${key}`, value),
  remove: key => savedState.removeItem(`secret ${key}`),
};
