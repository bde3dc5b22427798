import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

function follow(next: boolean) {
  isReduced = next;
  for (const listener of listeners) listener();
}

// For as long as the app runs: the setting is only told when it is asked for.
AccessibilityInfo.isReduceMotionEnabled().then(follow, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether the player has asked the system for less motion: endless decoration then stands still. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
