import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';

/** Every new screen of a stack rises over the one before, and sinks back when it is closed. */
export function fromBottom(duration: number): StackNavigationOptions {
  const timing = { animation: 'timing', config: { duration, easing: Easing.out(Easing.poly(4)) } } as const;
  return {
    gestureDirection: 'vertical',
    // On an iPhone it would begin so far down that scrolling back up in a long article closed it.
    gestureEnabled: false,
    transitionSpec: { open: timing, close: timing },
    cardStyleInterpolator: ({ current: { progress }, layouts }) => ({
      cardStyle: {
        opacity: progress.interpolate({ inputRange: [0, 0.01, 1], outputRange: [0, 1, 1] }),
        transform: [
          {
            translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [layouts.screen.height, 0] }),
          },
        ],
      },
    }),
  };
}
