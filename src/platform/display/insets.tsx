import { type ReactNode, useContext } from 'react';
import { type Metrics, SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import type { Insets } from '../contracts';
import { windowMetrics } from './windowMetrics';

const { width, height, insetTop: top, insetBottom: bottom } = windowMetrics;

/** Android may not tell yet, and an iPhone still shows its status bar then. */
const atStart: Metrics = {
  frame: { x: 0, y: 0, width, height },
  insets: { top, bottom, left: 0, right: 0 },
};

/** Stands around the app, so that `useInsets` follows the system in every screen. */
export const InsetsProvider = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={atStart}>{children}</SafeAreaProvider>
);

export const useInsets = (): Insets => useContext(SafeAreaInsetsContext) ?? atStart.insets;
