import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { buildSettings } from './buildSettings';
import { createConnectivity } from './reachability';
import { centralOrigin } from './settings';

// The library tells of the link only: its own probe would report "offline" whenever the app is in the background.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const connectivity = createConnectivity({
  address: () => buildSettings.PROBE_URL || centralOrigin(),
  isInForeground: () => AppState.currentState === 'active',
  watch(onSign) {
    const unsubscribe = NetInfo.addEventListener(state => onSign(state.isConnected !== false));
    const appState = AppState.addEventListener('change', state => {
      if (state === 'active') onSign(true);
    });
    return () => {
      unsubscribe();
      appState.remove();
    };
  },
});
