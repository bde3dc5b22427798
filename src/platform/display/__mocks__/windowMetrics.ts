import type { WindowMetrics } from '../../contracts';

export const windowMetrics: WindowMetrics = {
  width: 360,
  maxWidth: undefined,
  height: 720,
  screenHeight: 760,
  insetTop: 24,
  insetBottom: 16,
  statusBarHeight: 24,
};
