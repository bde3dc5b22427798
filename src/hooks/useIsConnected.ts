import { useSyncExternalStore } from 'react';
import { connectivity } from '@/platform/system/connectivity';

const isConnected = () => connectivity.current() ?? true;

/** Follows the connectivity. Until the first probe has answered, requests may as well be tried. */
export const useIsConnected = () => useSyncExternalStore(connectivity.subscribe, isConnected);
