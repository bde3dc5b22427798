import { useSyncExternalStore } from 'react';
import { connectivity } from '@/platform/system/connectivity';

/** Until the first probe has answered, requests may as well be tried. */
export const isOnline = () => connectivity.current() ?? true;

export const useIsConnected = () => useSyncExternalStore(connectivity.subscribe, isOnline);
