/** How far down the footer's panel stands. */
export const EXPANDED = 0;
export const COLLAPSED = 180;

const TAP = 5;
const DECISIVE_DRAG = 60;

/** Where a drag that went `dy` down sends the panel. One that went beyond the panel's end sends it nowhere. */
export function getPanelTarget(isExpanded: boolean, dy: number): number | undefined {
  if (Math.abs(dy) <= TAP) return isExpanded ? COLLAPSED : EXPANDED;
  if (isExpanded ? dy < 0 : dy > 0) return undefined;
  return dy > (isExpanded ? DECISIVE_DRAG : -DECISIVE_DRAG) ? COLLAPSED : EXPANDED;
}
