import type { BackButton } from '../contracts';

export const backButton: BackButton = { subscribe: () => () => {} };
