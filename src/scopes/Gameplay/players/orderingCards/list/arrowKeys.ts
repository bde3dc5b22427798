/** Spread into a view that the up and down keys move, by -1 and 1. Phones have their screen reader's actions. */
export const arrowKeys = (_onStep: (step: -1 | 1) => void) => ({});
