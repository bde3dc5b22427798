import type { Device } from '../../contracts';

/** A test may change the fields. */
export const device: Device = {
  os: 'android',
  applicationId: 'com.velmora.app',
  nativeVersion: '3.19.17',
  applicationName: 'Velmora',
  brand: 'Acme',
  modelName: 'Test',
  systemName: 'Android',
  systemVersion: '15',
};
