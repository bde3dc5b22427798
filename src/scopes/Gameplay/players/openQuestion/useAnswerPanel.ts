import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { timing } from '@/components/motion/animations';
import { ANIMATIONS } from '@/customization/theme';
import { useAnimatedValue } from '@/hooks/useAnimatedValue';
import { useChange } from '@/hooks/useChange';
import { keyboard } from '@/platform/display/keyboard';

const CLOSED_OPACITY = 0.3;

/** The panel over the picture: open for typing, and dimmed to let the picture be seen. */
export function useAnswerPanel(hidden: boolean, disabled: boolean) {
  // On phones the keyboard opens it. Until the first change it is drawn as open either way.
  const [isOpen, setIsOpen] = useState(Platform.OS === 'web');
  const opacity = useAnimatedValue(1);
  const toggle = () => setIsOpen(wasOpen => !wasOpen);

  useChange(isOpen, () => timing(opacity, isOpen ? 1 : CLOSED_OPACITY, ANIMATIONS.ENTER_FAST_IN).start());
  useChange(hidden, toggle);
  useChange(disabled, () => setIsOpen(false));
  useEffect(() => keyboard.subscribe(() => keyboard.height() > 0 && setIsOpen(true)), []);

  return { isOpen, opacity, toggle, open: () => setIsOpen(true) };
}
