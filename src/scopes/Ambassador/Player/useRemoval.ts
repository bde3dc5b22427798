import { useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import { useIsMounted } from '@/hooks/useIsMounted';
import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { actions } from '@/store/actions/ambassador';
import { getActivityPlayersItems, getUpdateFolloweeErrorMessage } from '@/store/selectors/ambassador';
import { useErrorBanner } from '../useErrorBanner';

/** Takes the player out of the team, once that is confirmed, and leaves their screen. */
export function useRemoval(playerId: number, goBack: () => void) {
  const dispatch = useTypedDispatch();
  const isLastOfCampaign = useTypedSelector(state => getActivityPlayersItems(state).length === 1);
  const [isAsking, setIsAsking] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  useErrorBanner(getUpdateFolloweeErrorMessage);

  // Nothing opens over this screen. Its focus would not tell, for in the browser the next player has the same route.
  const isMounted = useIsMounted();

  async function remove() {
    setIsRemoving(true);
    AnalyticsTracker.userAmbassadorRemovePlayer();
    const { error } = await dispatch(actions.updateFollowee(playerId, false));
    if (!isMounted.current) return;
    setIsAsking(false);
    if (error) setIsRemoving(false);
    else if (isLastOfCampaign) navigateTo('AmbassadorDashboard');
    else goBack();
  }

  return { isAsking, isRemoving, ask: () => setIsAsking(true), cancel: () => setIsAsking(false), remove };
}
