import type { ReactNode } from 'react';
import type { Insets } from '../contracts';

const none: Insets = { top: 0, bottom: 0 };

export const InsetsProvider = ({ children }: { children: ReactNode }) => children;

export const useInsets = () => none;
