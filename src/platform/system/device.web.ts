import type { Device } from '../contracts';

export const device: Device = { os: 'web', applicationId: '', nativeVersion: '', modelName: '' };
