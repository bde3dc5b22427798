import { PICTURE_SPOT_DIM_BO } from '@/utils/constants';

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

const { RATIO, HIDDEN_AREA_RATIO } = PICTURE_SPOT_DIM_BO;

/** A box whose ratio is this close to the frame's is simply filled. */
const RATIO_TOLERANCE = 0.01;

/** The whole picture at a width, in the frame in which the spots were placed. */
export const frameOfWidth = (width: number): Size => ({ width, height: width / RATIO });

function fittedSize(box: Size): Size {
  const excess = box.width / box.height - RATIO;
  if (Math.abs(excess) <= RATIO_TOLERANCE) return box;
  const full = frameOfWidth(box.width);
  if ((full.height - box.height) / full.height <= HIDDEN_AREA_RATIO) return full;
  const height = box.height * (1 - HIDDEN_AREA_RATIO);
  return { width: height * RATIO, height };
}

/** Where the picture stands in a box. A little of its height may be cut off before it is scaled down. */
export function fitPicture(box: Size) {
  const { width, height } = fittedSize(box);
  return { width, height, left: (box.width - width) / 2, top: (box.height - height) / 2 };
}

/** Spots count from the picture's centre, and on both axes in per cent of its width. */
export const toSpotCoordinates = ({ x, y }: Point, { width, height }: Size): Point => ({
  x: ((x - width / 2) / width) * 100,
  y: ((y - height / 2) / width) * 100,
});

/** From the picture's top left corner. */
export const toPixels = ({ x, y }: Point, { width, height }: Size): Point => ({
  x: width / 2 + (width * x) / 100,
  y: height / 2 + (width * y) / 100,
});

/** The zone is the square around the circle that the answer screen shows. */
export const isOnSpot = (tap: Point, spot: Point & { r: number }) =>
  Math.abs(tap.x - spot.x) < spot.r && Math.abs(tap.y - spot.y) < spot.r;
