import { insist } from '@/utils/insist';

/** Browsers fetch it as a script of its own: the first drawing does not need it. */
export const loadObstacle = () => insist(() => import('./Obstacle'));
