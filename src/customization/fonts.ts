import { loadAsync } from 'expo-font';
import { FONT_FILES } from './fontFiles';

/** To be awaited before the first text: one drawn earlier keeps the system's face. */
export const loadFonts = (): Promise<void> => loadAsync(FONT_FILES);
