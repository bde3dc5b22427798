import { t } from '@/i18n';
import { connectivity } from '@/platform/system/connectivity';
import { Info } from '@/store/infoMessages';
import type { SetInfo } from './withInfo';

/** Whether a request can be sent now; a player who is offline is told so. */
export function requireOnline(setInfo: SetInfo): boolean {
  const isOnline = connectivity.current() !== false;
  if (!isOnline) setInfo(new Info(t('common:network.offline')));
  return isOnline;
}
