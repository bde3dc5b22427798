import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/navigation/navigateTo';
import { useParams } from '@/navigation/useParams';

/** A browser's back button passes the header by: when it leads to where the round began, the answers go as well. */
export function useTakeBackOnReturn(route: 'Segmentation' | 'AdditionalInfo') {
  const { previousScreen, onGoBack } = useParams(route);
  const leave = useEffectEvent(() => {
    if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === previousScreen) onGoBack?.();
  });
  useEffect(() => () => leave(), []);
}
