import type { ComponentType } from 'react';
import { useIsConnected } from '@/hooks/useIsConnected';

/** Gives a component the current connectivity. */
export const withNetwork = <Props extends { isConnected: boolean }>(Component: ComponentType<Props>) =>
  function WithNetwork(props: Omit<Props, 'isConnected'>) {
    return <Component {...(props as Props)} isConnected={useIsConnected()} />;
  };
