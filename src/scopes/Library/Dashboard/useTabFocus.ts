import { useOnFocus } from '@/hooks/useOnFocus';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { fetchDownloadedDocuments } from '../Documents/downloads';
import { useLibraryMemory } from '../memory';

/** Counts the opening of a dashboard's tab, which the way back from a campaign is not. */
export function useTabFocus(event: 'userOpenLibrary' | 'userOpenDocumentTab') {
  const memory = useLibraryMemory();
  useOnFocus(() => {
    if (memory.fromKnowledge) {
      memory.fromKnowledge = false;
      return;
    }
    AnalyticsTracker[event]();
    fetchDownloadedDocuments();
  });
}
