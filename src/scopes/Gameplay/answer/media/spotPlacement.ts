import { frameOfWidth, type Point, type Size, toPixels } from '../../players/pictureSpot/spotGeometry';
import type { PictureSpotAnswerItem } from './answerItems';

export const THUMBNAIL_HEIGHT = 180;

const LABEL_WIDTH = 140;
/** What the label keeps clear at the picture's sides, and what it needs under the circle. */
const LABEL_MARGIN = 30;
const LABEL_ROOM = 140;
const LABEL_GAP = 10;

/** A spot's circle in pixels, on the picture drawn at a width. */
export const getCircleInfosFromRatios = ({ location, size }: PictureSpotAnswerItem, width: number) => ({
  location: toPixels(location, frameOfWidth(width)),
  selectionSize: (width * size) / 100,
});

/** Moves the picture up until the spot is in the middle of its thumbnail, as far as the picture reaches. */
export const getPictureTop = (spotY: number, pictureHeight: number) =>
  Math.min(0, Math.max(THUMBNAIL_HEIGHT / 2 - spotY, THUMBNAIL_HEIGHT - pictureHeight));

/**
 * The answer stands under its circle, or above one near the picture's foot. One that is higher than the room there has the
 * whole width, on the larger side. `labelHeight` is its height at the usual width.
 */
export function placeLabel({ x, y }: Point, diameter: number, { width, height }: Size, labelHeight = 0) {
  const [circleTop, circleBottom] = [y - diameter / 2, y + diameter / 2];
  const isLow = circleBottom >= height - LABEL_ROOM;
  const isLong = labelHeight + LABEL_GAP > (isLow ? circleTop : height - circleBottom);
  const isAbove = isLong ? circleTop > height - circleBottom : isLow;

  const labelWidth = isLong ? width - 2 * LABEL_MARGIN : LABEL_WIDTH;
  const left = Math.max(LABEL_MARGIN, Math.min(x - labelWidth / 2, width - LABEL_MARGIN - labelWidth));
  return isAbove
    ? { width: labelWidth, left, bottom: Math.max(0, height - circleTop) + LABEL_GAP }
    : { width: labelWidth, left, top: circleBottom + LABEL_GAP };
}
