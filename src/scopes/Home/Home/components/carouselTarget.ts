/** A drag of 15 % of a step moves on by one card. */
const SNAP_BIAS = 0.35;

/** The card on which a drag settles: only its length counts, in steps from card to card, negative to the left. */
export function getCarouselTarget(current: number, steps: number, count: number): number {
  const target = Math.round(current - steps + (steps > 0 ? -SNAP_BIAS : SNAP_BIAS));
  return Math.max(0, Math.min(target, count - 1));
}
