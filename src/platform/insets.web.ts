import type { Insets } from './contracts';

const none: Insets = { top: 0, bottom: 0 };

export const useInsets = () => none;
