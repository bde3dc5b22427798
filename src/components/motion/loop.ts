/** An endless animation that goes from 0 to 1, again and again. */
export interface Loop {
  duration: number;
  /** Before the first time only. */
  delay?: number;
  easing: (time: number) => number;
  /** Runs a single time, from the mount on, and stays at its end: an entrance that costs the script nothing. */
  isOnce?: boolean;
}

/** In the order in which they are applied; `rotate` is in degrees. */
export const MOVES = ['translateX', 'translateY', 'rotate', 'scale', 'scaleX', 'scaleY'] as const;

export type Move = (typeof MOVES)[number];

/** What is seen at some points on the way, in their order. */
export interface LoopStops extends Partial<Record<Move | 'opacity', number[]>> {
  at: number[];
}

/** The easing of a loop that goes to 1 in the first half of its time and comes back in the second. */
export const thereAndBack = (easing: Loop['easing']) => (time: number) => easing(1 - Math.abs(1 - 2 * time));
