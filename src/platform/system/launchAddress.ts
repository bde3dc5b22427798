import { links } from './links';

let usedLaunchAddress = '';

/**
 * Gives the address once: it may hold the token of a player who has signed out since. Android can close the app's
 * window behind the browser of a single sign-on, and open a new one with the address that leads back.
 */
export async function takeLaunchAddress(): Promise<string> {
  const address = await links.launchAddress();
  if (address === usedLaunchAddress) return '';
  usedLaunchAddress = address;
  return address;
}
