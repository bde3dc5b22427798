import { useEffect, useRef } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useTypedSelector } from '@/hooks';
import { BusinessError } from '@/store/errors';
import type { RootState } from '@/store/state';

/** Shows each new error message of the slice; with `atOpening` also one that is there already. */
export function useErrorBanner(getMessage: (state: RootState) => string, { atOpening = false } = {}) {
  const { setInfo } = useInfo();
  const message = useTypedSelector(getMessage);
  const seen = useRef(atOpening ? '' : message);
  useEffect(() => {
    if (message && message !== seen.current) setInfo(new BusinessError(message));
    seen.current = message;
  }, [message, setInfo]);
}
