import { Platform } from 'react-native';

/** For animations of opacity and transforms. The browser has no such driver, and says so at each one that asks. */
export const NATIVE_DRIVER = Platform.OS !== 'web';
