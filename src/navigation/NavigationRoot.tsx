import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { linking } from './linking';
import { navigationRef } from './navigateTo';

export function NavigationRoot({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer ref={navigationRef} linking={linking} documentTitle={{ enabled: false }}>
      {children}
    </NavigationContainer>
  );
}
