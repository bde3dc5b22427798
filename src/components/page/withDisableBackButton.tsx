import { type ComponentType, createContext, memo, useEffect } from 'react';
import { backButton } from '@/platform/system/backButton';

/** Whether the screen can be left by going back. Where it cannot, its header has no arrow. */
export const CanGoBackContext = createContext(true);

/**
 * The back button does nothing while the screen is mounted. The guard subscribes after everything that is
 * drawn with the screen, and is asked before it.
 */
export const withDisableBackButton = <Props extends object>(Screen: ComponentType<Props>) =>
  memo((props: Props) => {
    useEffect(() => backButton.subscribe(() => true), []);
    return (
      <CanGoBackContext value={false}>
        <Screen {...props} />
      </CanGoBackContext>
    );
  });
