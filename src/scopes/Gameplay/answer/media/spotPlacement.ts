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

/** The answer stands under its circle, or above one near the picture's foot. */
export function placeLabel({ x, y }: Point, diameter: number, { width, height }: Size) {
  const left = Math.max(LABEL_MARGIN, Math.min(x - LABEL_WIDTH / 2, width - LABEL_MARGIN - LABEL_WIDTH));
  const [circleTop, circleBottom] = [y - diameter / 2, y + diameter / 2];
  return circleBottom >= height - LABEL_ROOM
    ? { width: LABEL_WIDTH, left, bottom: Math.max(0, height - circleTop) + LABEL_GAP }
    : { width: LABEL_WIDTH, left, top: circleBottom + LABEL_GAP };
}
