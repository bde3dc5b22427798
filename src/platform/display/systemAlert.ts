import { Alert } from 'react-native';
import type { SystemAlert } from '../contracts';

export const systemAlert: SystemAlert = {
  show: (title, text) => Alert.alert(title, text, [{ text: 'OK' }]),
};
