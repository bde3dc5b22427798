import { requireOptionalNativeModule } from 'expo';
import { BackHandler, Platform } from 'react-native';
import type { QuitApp } from '../contracts';

export const quitApp: QuitApp = () => {
  // iOS has no call for it: the app's own is in `modules/app-exit`.
  if (Platform.OS === 'ios') requireOptionalNativeModule<{ quit(): void }>('AppExit')?.quit();
  else BackHandler.exitApp();
};
