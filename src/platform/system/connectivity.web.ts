import { buildSettings } from '../config/buildSettings';
import { createConnectivity } from './reachability';

export const connectivity = createConnectivity({
  address: () => buildSettings.PROBE_URL || `${window.location.origin}/`,
  isInForeground: () => document.visibilityState === 'visible',
  watch(onSign) {
    const onOnline = () => onSign(true);
    const onOffline = () => onSign(false);
    const onVisibility = () => {
      if (document.visibilityState === 'visible') onSign(true);
    };
    window.addEventListener('online', onOnline);
    window.addEventListener('offline', onOffline);
    document.addEventListener('visibilitychange', onVisibility);
    return () => {
      window.removeEventListener('online', onOnline);
      window.removeEventListener('offline', onOffline);
      document.removeEventListener('visibilitychange', onVisibility);
    };
  },
});
