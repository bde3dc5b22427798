import { AccessibilityInfo } from 'react-native';
import type { Announce } from '../contracts';

/** An iPhone would otherwise drop what it is saying. */
export const announce: Announce = text =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
