import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { silenceExpectedWarnings } from './expectedWarnings';
import { navigationRef } from './navigateTo';
import { useBrowserBar } from './useBrowserBar';

if (__DEV__) silenceExpectedWarnings();

export function NavigationRoot({ children }: { children: ReactNode }) {
  useBrowserBar();
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      {children}
    </NavigationContainer>
  );
}
