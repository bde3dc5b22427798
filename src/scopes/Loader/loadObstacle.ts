import { retryUntilLoaded } from '@/platform/system/retryUntilLoaded';

/** Browsers fetch it as a script of its own: the first drawing does not need it. */
export const loadObstacle = () => retryUntilLoaded(() => import('./Obstacle'));
