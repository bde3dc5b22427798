import { useSyncExternalStore } from 'react';
import { keyboard } from '@/platform/keyboard';

/** How much of the screen's foot the phone's keyboard covers. */
export const useKeyboardHeight = (): number => useSyncExternalStore(keyboard.subscribe, keyboard.height);
