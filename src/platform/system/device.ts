import * as Application from 'expo-application';
import { modelName } from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from '../contracts';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  applicationId: Application.applicationId ?? '',
  nativeVersion: Application.nativeApplicationVersion ?? '',
  modelName: modelName ?? '',
};
