import type { SystemAlert } from '../contracts';

/** What the player would have been told. */
export const alerts: string[] = [];

export const systemAlert: SystemAlert = { show: (title, text) => alerts.push(`${title}\n${text}`) };
