import * as ExpoSplashScreen from 'expo-splash-screen';
import type { SplashScreen } from '../contracts';

// Asked for when the app loads: later it would have gone by itself.
ExpoSplashScreen.preventAutoHideAsync().catch(() => {});

export const splashScreen: SplashScreen = { hide: ExpoSplashScreen.hide };
