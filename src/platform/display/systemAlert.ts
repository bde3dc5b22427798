import { Alert } from 'react-native';
import type { SystemAlert } from '../contracts';

export const systemAlert: SystemAlert = {
  show: (title, text) => Alert.alert(title, text, [{ text: 'OK' }]),
  ask: (title, text, buttons) =>
    new Promise(resolve =>
      Alert.alert(
        title,
        text,
        buttons.map(({ label, isCancel }) => ({
          text: label,
          style: isCancel ? 'cancel' : 'default',
          onPress: () => resolve(!isCancel),
        })),
        // Android closes an alert when another one opens.
        { onDismiss: () => resolve(false) },
      ),
    ),
};
