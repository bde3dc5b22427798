import { useEffect, useEffectEvent } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useTypedDispatch } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { systemAlert } from '@/platform/display/systemAlert';
import { links } from '@/platform/system/links';
import { BusinessError } from '@/store/errors';
import { Info } from '@/store/infoMessages';
import { followLink } from './followLink';

let usedLaunchAddress = '';

/**
 * Gives the address once: it may hold the token of a player who has signed out since. Android can close the app's
 * window behind the browser of a single sign-on, and open a new one with the address that leads back.
 */
async function takeLaunchAddress(): Promise<string> {
  const address = await links.launchAddress();
  if (address === usedLaunchAddress) return '';
  usedLaunchAddress = address;
  return address;
}

/** Leads on a player who is known already, or who comes back from the instance's single sign-on. */
export function useLinks(askForTerms: () => void) {
  const { setInfo, requireOnline } = useInfo();
  const dispatch = useTypedDispatch();

  const follow = useEffectEvent(async (address: string, isRunning: boolean) => {
    const destination = await dispatch(followLink(address, isRunning));
    if (destination === 'terms') askForTerms();
    else if (destination === 'offline') setInfo(new Info(t('common:network.offline')));
    else if (destination === 'disabled')
      setInfo(new BusinessError('This account has been disabled by an administrator'));
    else if (destination) navigateTo(destination);
  });

  const start = useEffectEvent(() => {
    requireOnline();
    takeLaunchAddress()
      .then(address => follow(address, false))
      .catch(error => systemAlert.show('An error occurred', String(error)));
  });

  useEffect(() => {
    start();
    return links.subscribe(address => follow(address, true));
  }, []);
}
