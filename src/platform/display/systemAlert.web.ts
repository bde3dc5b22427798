import type { SystemAlert } from '../contracts';

export const systemAlert: SystemAlert = {
  show: (title, text) => window.alert(`${title}\n${text}`),
};
