import { digest } from '../reporting/digest';
import { links } from './links';
import { usedLink } from './usedLink';

let usedLaunchAddress = '';

/** Whether an earlier run has had the address too. */
async function isKnown(address: string): Promise<boolean> {
  try {
    const mark = await digest.sha256(address);
    if ((await usedLink.read()) === mark) return true;
    await usedLink.write(mark);
  } catch {
    // Where nothing can be kept, players must still get in.
  }
  return false;
}

/**
 * Gives the address once: it may hold the token of a player who has signed out since. Android can close the app's
 * window behind the browser of a single sign-on, and open a new one with the address that leads back.
 */
export async function takeLaunchAddress(): Promise<string> {
  const address = await links.launchAddress();
  if (address === usedLaunchAddress) return '';
  usedLaunchAddress = address;
  return (await isKnown(address)) ? '' : address;
}
