import type { SplashScreen } from '../contracts';

export const splashScreen: SplashScreen = { hide() {} };
