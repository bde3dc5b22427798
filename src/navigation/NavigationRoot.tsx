import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { silenceExpectedWarnings } from './expectedWarnings';
import { linking } from './linking';
import { navigationRef } from './navigateTo';

if (__DEV__) silenceExpectedWarnings();

export function NavigationRoot({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer ref={navigationRef} linking={linking} documentTitle={{ enabled: false }}>
      {children}
    </NavigationContainer>
  );
}
