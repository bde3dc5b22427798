import type { RootState } from '../state';

export const getNumStars = (state: RootState) => state.star.numStars;

/** The stars that no counter has shown yet. */
export const getNumStarsToAnimate = (state: RootState) => state.star.numStarsToAnimate;
