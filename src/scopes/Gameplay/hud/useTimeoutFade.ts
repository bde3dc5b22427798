import { useEffect } from 'react';
import { Easing } from 'react-native';
import { between, timing, useScriptValue } from '@/components/motion/animations';
import type { Color } from '@/customization/Color';

const FADE = { duration: 300, easing: Easing.inOut(Easing.cubic) };

/** Gives, for a colour of the HUD, one that fades to `grey` when play is over. It does not come back. */
export function useTimeoutFade(isOver: boolean, grey: Color) {
  const fade = useScriptValue(0);
  useEffect(() => {
    if (isOver) timing(fade, 1, FADE).start();
  }, [isOver, fade]);
  return (color: Color) => between(fade, color.hexString(), grey.hexString());
}
