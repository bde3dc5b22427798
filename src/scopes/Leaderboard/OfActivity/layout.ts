import { BAR_HEIGHT, COLLAPSE } from '@/components/progress/SCampaignHeader';
import { useInsets } from '@/platform/display/insets';

export const ROW_HEIGHT = 62;
export const OWN_ROW_HEIGHT = 70;

/** The height of the open header, under which the tabs stand. */
export const useHeaderHeight = () => useInsets().top + BAR_HEIGHT + COLLAPSE;

/** Where a row lies in a list whose rows begin at `top`. `ownIndex` is -1 without a row of the player. */
export const rowLayout = (index: number, ownIndex: number, top: number) => ({
  index,
  length: index === ownIndex ? OWN_ROW_HEIGHT : ROW_HEIGHT,
  offset: top + index * ROW_HEIGHT + (ownIndex >= 0 && index > ownIndex ? OWN_ROW_HEIGHT - ROW_HEIGHT : 0),
});
