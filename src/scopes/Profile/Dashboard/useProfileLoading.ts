import { useRef, useState } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useTypedDispatch } from '@/hooks';
import { useOnFocus } from '@/hooks/useOnFocus';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { fetchAvailableGameLevels } from '@/store/actions/app';
import { fetchGifts } from '@/store/actions/giftShop';
import { fetchMe } from '@/store/actions/player';
import { together } from '@/store/actions/sequence';

/** Refreshes the profile at each visit, but not on the way back from its edition. A failure leaves what is stored. */
export function useProfileLoading() {
  const { requireOnline } = useInfo();
  const dispatch = useTypedDispatch();
  const fromProfileEdition = useRef(false);
  const [isLoaded, setIsLoaded] = useState(false);

  useOnFocus(async () => {
    setIsLoaded(false);
    if (!requireOnline()) return;
    if (fromProfileEdition.current) {
      fromProfileEdition.current = false;
      return;
    }
    AnalyticsTracker.userOpenProfile();
    await dispatch(together(fetchAvailableGameLevels(), fetchMe(), fetchGifts()));
    setIsLoaded(true);
  });

  const handleGoBack = () => {
    fromProfileEdition.current = true;
  };
  return { isLoaded, handleGoBack };
}
