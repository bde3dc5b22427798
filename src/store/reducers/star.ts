import type { Stars } from '@/utils/stars';

export interface StarState {
  numStars: number;
  /** Earned on the device since a star counter last showed them. */
  numStarsToAnimate: number;
  /** By content id. */
  contentStarMap: Readonly<Record<string, Stars>>;
}
