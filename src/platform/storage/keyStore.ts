import * as SecureStore from 'expo-secure-store';
import type { KeyStore } from '../contracts';

// Readable while the phone is locked, for the app may be woken then; never part of a backup.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const keyStore: KeyStore = {
  isAvailable: true,
  read: key => SecureStore.getItemAsync(key, options),
  write: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: key => SecureStore.deleteItemAsync(key, options),
};
