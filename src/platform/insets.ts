import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { Insets } from './contracts';
import { windowMetrics } from './windowMetrics';

const atStart: Insets = { top: windowMetrics.insetTop, bottom: windowMetrics.insetBottom };

export const useInsets = (): Insets => useContext(SafeAreaInsetsContext) ?? atStart;
