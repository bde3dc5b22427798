import type { Device } from '../contracts';

export const device: Device = {
  os: 'web',
  applicationId: '',
  nativeVersion: '',
  applicationName: 'Velmora',
  brand: '',
  modelName: '',
  systemName: 'Web',
  systemVersion: '',
};
