import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { connectivity } from '@/platform/system/connectivity';
import { useStableCallback } from './useStableCallback';

/** Calls back at every answered probe while the screen is in front: the moment to try again what has failed. */
export function useOnAnswer(onAnswer: () => unknown) {
  const listener = useStableCallback(onAnswer);
  useFocusEffect(useCallback(() => connectivity.onAnswer(listener), [listener]));
}
