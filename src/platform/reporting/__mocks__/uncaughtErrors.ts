import type { UncaughtErrors } from '../../contracts';

export const uncaughtErrors: UncaughtErrors = { handle: () => {} };
