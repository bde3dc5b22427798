import type { SystemAlert } from '../../contracts';

export const systemAlert: SystemAlert = { show: () => {}, ask: async () => false };
