import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { buildSettings } from '../config/buildSettings';
import { centralOrigin } from '../config/settings';
import { createConnectivity } from './reachability';

// The library tells of the link only: its own probe would report "offline" whenever the app is in the background.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const connectivity = createConnectivity({
  address: () => buildSettings.PROBE_URL || centralOrigin(),
  isInForeground: () => AppState.currentState === 'active',
  watch(onSign) {
    let link: string | undefined;
    const unsubscribe = NetInfo.addEventListener(({ isConnected, type }) => {
      // The first report, and those of a stronger or weaker signal, call for no new look.
      const isOther = link !== undefined && type !== link;
      link = type;
      if (isConnected === false) onSign(false);
      else if (isOther) onSign(true);
    });
    const appState = AppState.addEventListener('change', state => {
      if (state === 'active') onSign(true);
    });
    return () => {
      unsubscribe();
      appState.remove();
    };
  },
});
