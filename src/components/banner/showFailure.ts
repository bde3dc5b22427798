import { t } from '@/i18n';
import type { RequestError } from '@/store/actions/apiAction';
import { NETWORK_FAILURE } from '@/store/errors';
import { Info, type Message } from '@/store/infoMessages';
import type { SetInfo } from './withInfo';

/**
 * Shows why a request failed: in the server's words, or in those of the screen. A connection that was lost on the way
 * is told as such.
 */
export const showFailure = (
  setInfo: SetInfo,
  error: RequestError,
  refusal: Message = error as unknown as Message,
) => setInfo(error.message === NETWORK_FAILURE ? new Info(t('common:network.offline')) : refusal);
