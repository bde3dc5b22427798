import * as SystemClipboard from 'expo-clipboard';
import type { Clipboard } from '../contracts';

export const clipboard: Clipboard = { read: () => SystemClipboard.getStringAsync().catch(() => '') };
