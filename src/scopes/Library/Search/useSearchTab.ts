import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import type { Navigation } from '@/navigation/goBack';
import { useParams } from '@/navigation/useParams';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { limitNotice } from '../limitNotice';
import { useSearchContext } from './useSearch';

/** The tab in front deals with each focus of the search screen: other screens leave their word on its route. */
export function useSearchTab(route: 'LibrarySearch/Campaigns' | 'LibrarySearch/Documents') {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { setInfo } = useInfo();
  const { notifLimitReach, shouldRefresh } = useParams(route);
  const search = useSearchContext();

  useEffect(() => {
    AnalyticsTracker.userSearchContent();
  }, []);

  const arrive = useEffectEvent(() => {
    if (!isFocused) return;
    if (notifLimitReach) setInfo(limitNotice());
    if (shouldRefresh === false) navigation.setParams({ shouldRefresh: true });
    else for (const tab of [search.knowledges, search.documents]) if (tab.status !== 'loading') tab.refresh();
  });
  useEffect(() => {
    if (search.isPageFocus) arrive();
  }, [search.isPageFocus]);

  return search;
}
