import { createContext, useContext, useMemo } from 'react';
import { isOnline } from '@/hooks/useIsConnected';
import { t } from '@/i18n';
import { connectivity } from '@/platform/system/connectivity';
import type { RequestError } from '@/store/actions/apiAction';
import { type BusinessError, hasReason, isRefusal, NETWORK_FAILURE, TechnicalError } from '@/store/errors';
import { Info, type Message } from '@/store/infoMessages';

export const SetInfoContext = createContext<((message?: Message | null) => void) | null>(null);

export const offlineNotice = () => new Info(t('common:network.offline'));

const failureNotice = () => new TechnicalError({ message: t('settings:menu_storage.error') });

/** Why a request failed: a lost connection, what is to be corrected in the server's words or the screen's, or neither. */
export function describeFailure(error: RequestError, refusal?: Message): Message {
  if (error.message === NETWORK_FAILURE) return offlineNotice();
  if (refusal && isRefusal(error)) return refusal;
  return hasReason(error) ? (error as BusinessError) : failureNotice();
}

/** The banner of the nearest screen that is wrapped in `withInfo`. The functions keep their identity. */
export function useInfo() {
  const setInfo = useContext(SetInfoContext);
  if (!setInfo) throw new Error('useInfo needs a screen that is wrapped in withInfo.');

  return useMemo(
    () => ({
      /** Shows a message, or with nothing takes the one shown away. */
      setInfo,
      /** Whether a request can be sent now; a player who is offline is told so. */
      requireOnline(): boolean {
        if (isOnline()) return true;
        setInfo(offlineNotice());
        return false;
      },
      showFailure: (error: RequestError, refusal?: Message) => setInfo(describeFailure(error, refusal)),
    }),
    [setInfo],
  );
}

/**
 * For whoever waits for a request: on a line that is lost it takes a minute to fail, and the player hears so at once.
 * Ends with the function that it gives.
 */
export function useLossNotice() {
  const setInfo = useContext(SetInfoContext);
  return () => connectivity.subscribe(() => isOnline() || setInfo?.(offlineNotice()));
}
