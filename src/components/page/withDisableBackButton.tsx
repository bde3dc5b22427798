import { type ComponentType, memo, useEffect } from 'react';
import { backButton } from '@/platform/system/backButton';

/**
 * The back button does nothing while the screen is mounted. The guard subscribes after everything that is
 * drawn with the screen, and is asked before it.
 */
export const withDisableBackButton = <Props extends object>(Screen: ComponentType<Props>) =>
  memo((props: Props) => {
    useEffect(() => backButton.subscribe(() => true), []);
    return <Screen {...props} />;
  });
