import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';

export function openSearch() {
  AnalyticsTracker.userAmbassadorSearchPlayers();
  navigateTo('AmbassadorSearch');
}
