import { useKept, useKeptRef } from '@/navigation/useKept';

export type CardList = 'dashboard' | 'campaign' | 'search';

/** How far a list of cards is scrolled. Who opens it anew puts it back to its top. */
export const useOffset = (list: CardList) => useKeptRef(`library offset: ${list}`, 0);

/** Who opens the search anew empties it. */
export const useSearchText = () => useKept('library search', '');

/** Whether the campaign screen has just been left by its back action. */
export const useFromCampaign = () => useKeptRef('from campaign', false);
