import type { QuitApp } from '../contracts';

export const quitApp: QuitApp = () => {};
