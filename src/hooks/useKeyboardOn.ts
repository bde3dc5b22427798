import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** Whether the phone's keyboard covers a part of the screen. */
export function useKeyboardOn(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => keyboard.subscribe(setIsOn), []);
  return isOn;
}
