/** An endless animation that goes from 0 to 1, again and again. */
export interface Loop {
  duration: number;
  /** Before the first time only. */
  delay?: number;
  easing: (time: number) => number;
}

/** What is seen at some points on the way, in their order. */
export interface LoopStops {
  at: number[];
  scale: number[];
  opacity?: number[];
}
