import { useEffect, useState } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useOfflineNotice } from '@/components/banner/useOfflineNotice';
import { useTypedDispatch } from '@/hooks';
import { useChange } from '@/hooks/useChange';
import { useIsConnected } from '@/hooks/useIsConnected';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { fetchKnowledgesForActivityId } from '@/store/actions/library';
import { limitNotice } from '../limitNotice';

/** Fetches a campaign's knowledge at each focus. Offline it stays `loading` until the connection is back. */
export function useKnowledges(activityId: number) {
  const dispatch = useTypedDispatch();
  const { setInfo, requireOnline } = useInfo();
  const isConnected = useIsConnected();
  const { notifLimitReach } = useParams('LibraryOfActivity');
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const fetchKnowledges = async () => {
    const { error } = await dispatch(fetchKnowledgesForActivityId(activityId));
    setStatus(error ? 'failed' : 'loaded');
  };

  useOfflineNotice();
  useEffect(() => AnalyticsTracker.userOpenCampaign(), []);

  useOnFocus(() => {
    if (notifLimitReach) setInfo(limitNotice());
    if (isConnected) fetchKnowledges();
  });
  useChange(isConnected, () => isConnected && status === 'loading' && fetchKnowledges());

  const retry = () => {
    if (!requireOnline()) return;
    setStatus('loading');
    fetchKnowledges();
  };
  return { status, retry };
}
