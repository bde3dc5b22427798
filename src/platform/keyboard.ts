import { Platform, Keyboard as SystemKeyboard } from 'react-native';
import type { Keyboard } from './contracts';

/** Android tells only when the keyboard has moved already. */
const [OPENS, CLOSES] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export const keyboard: Keyboard = {
  dismiss: () => SystemKeyboard.dismiss(),
  subscribe(listener) {
    const subscriptions = [
      SystemKeyboard.addListener(OPENS, () => listener(true)),
      SystemKeyboard.addListener(CLOSES, () => listener(false)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
};
