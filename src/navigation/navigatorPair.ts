import type { ComponentType, ReactNode } from 'react';
import type { LayoutProps } from './useLateMount';

interface NavigatorProps {
  initialRouteName?: string;
  backBehavior?: 'none' | 'history';
  screenOptions?: object;
  layout?: (props: LayoutProps) => ReactNode;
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
