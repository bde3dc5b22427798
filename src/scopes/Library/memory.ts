import { createContext, useContext } from 'react';
import type { CategoryChoice } from '@/navigation/routeParams';

/** What outlives the library's screens, which a browser unmounts as soon as another one opens. */
export interface LibraryMemory {
  category: CategoryChoice;
  searchText: string;
  /** The campaign screen has just been left by its back action. */
  fromKnowledge: boolean;
  /** How far the lists of cards are scrolled. */
  offsets: { dashboard: number; campaign: number; search: number };
}

export const createLibraryMemory = (): LibraryMemory => ({
  category: { categoryId: undefined, categoryLabel: '', categoryFilter: {} },
  searchText: '',
  fromKnowledge: false,
  offsets: { dashboard: 0, campaign: 0, search: 0 },
});

export const LibraryMemoryContext = createContext(createLibraryMemory());

export const useLibraryMemory = () => useContext(LibraryMemoryContext);
