import { Dimensions, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { WindowMetrics } from '../contracts';

const { width, height } = Dimensions.get('window');

export const windowMetrics: WindowMetrics = {
  width,
  maxWidth: undefined,
  height,
  screenHeight: Dimensions.get('screen').height,
  insetTop: initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0,
  insetBottom: initialWindowMetrics?.insets.bottom ?? 0,
  statusBarHeight: StatusBar.currentHeight ?? undefined,
};
