import { Platform } from 'react-native';

/** Spread into a view that something covers: the keyboard and screen readers would still get at it. */
export const outOfReach = (isCovered: boolean) =>
  Platform.OS === 'web' ? { inert: isCovered } : { 'aria-hidden': isCovered };
