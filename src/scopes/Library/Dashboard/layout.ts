import { SPACING } from '@/customization/theme';

/** The greeting with the search field, under which the tab bar rests. */
export const SEARCH_BLOCK_HEIGHT = 197;

/** Scrolled so far, a list starts right under the tab bar. The list behind follows up to here. */
export const COLLAPSE_LIMIT = SEARCH_BLOCK_HEIGHT + SPACING.SPACING5;
