import type { ScriptUpdates } from '../contracts';

export const scriptUpdates: ScriptUpdates = {
  label: async () => 'n/a',
  start: () => () => {},
  restart: async () => window.location.reload(),
};
