import { useOnFocus } from '@/hooks/useOnFocus';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { fetchDownloadedDocuments } from '../Documents/downloads';
import { useFromCampaign } from '../kept';

/** Counts the opening of a dashboard's tab, which the way back from a campaign is not. */
export function useTabFocus(event: 'userOpenLibrary' | 'userOpenDocumentTab') {
  const fromCampaign = useFromCampaign();
  useOnFocus(() => {
    if (fromCampaign.current) {
      fromCampaign.current = false;
      return;
    }
    AnalyticsTracker[event]();
    fetchDownloadedDocuments();
  });
}
