import type { ComponentType, ReactNode } from 'react';

interface NavigatorProps {
  initialRouteName?: string;
  backBehavior?: 'none' | 'history';
  screenOptions?: object;
  children: ReactNode;
}

interface ScreenProps {
  name: string;
  component: ComponentType;
  initialParams?: object;
}

/** What the app uses of every kind of navigator. */
export interface NavigatorPair {
  Navigator: ComponentType<NavigatorProps>;
  Screen: ComponentType<ScreenProps>;
}
