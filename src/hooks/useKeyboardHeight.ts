import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { useInsets } from '@/platform/display/insets';
import { keyboard } from '@/platform/display/keyboard';

/** How much of the screen's foot the phone's keyboard covers. */
export function useKeyboardHeight(): number {
  const height = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  const { bottom } = useInsets();
  return height > 0 && Platform.OS === 'android' ? height + bottom : height;
}
