import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

const getWidth = () => Dimensions.get('window').width;

/** Follows a browser's window. A change of its height alone, which a phone's address bar makes, draws nothing. */
export const useWindowWidth = () => useSyncExternalStore(subscribe, getWidth);
