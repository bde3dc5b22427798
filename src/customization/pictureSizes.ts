import { DIMENSIONS } from './dimensions';
import { SPACING } from './spacing';

const { WIDTH, HEIGHT } = DIMENSIONS.DEVICE;

/**
 * The sizes in which pictures are fetched ahead, and in which screens ask for them: any other size is another address,
 * under which an offline phone has nothing.
 */
export const PICTURE_SIZES = {
  WIDE: { width: WIDTH },
  TALL: { height: HEIGHT },
  HALF_TALL: { height: HEIGHT / 2 },
  PANEL: { width: WIDTH - 2 * SPACING.SPACING4 },
  SWIPING_CARD: { width: WIDTH - 144 },
};
