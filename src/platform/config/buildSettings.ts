import Constants from 'expo-constants';
import type { BuildSettings } from '../contracts';

export const buildSettings = Constants.expoConfig?.extra?.settings as BuildSettings;
