import { Dimensions } from 'react-native';
import type { WindowMetrics } from '../contracts';

const { width, height } = Dimensions.get('window');

export const windowMetrics: WindowMetrics = {
  width,
  height,
  screenHeight: Dimensions.get('screen').height,
  insetTop: 0,
  insetBottom: 0,
  statusBarHeight: undefined,
};
