import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { windowMetrics } from '@/platform/display/windowMetrics';

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

const getWidth = () => Math.min(Dimensions.get('window').width, windowMetrics.maxWidth ?? Infinity);

/** Follows a browser's window. A change of its height alone, which a phone's address bar makes, draws nothing. */
export const useWindowWidth = () => useSyncExternalStore(subscribe, getWidth);
