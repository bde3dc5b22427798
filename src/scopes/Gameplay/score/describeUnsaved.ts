import { t } from '@/i18n';
import { NETWORK_FAILURE, NO_REASON, TechnicalError } from '@/store/errors';

/** What the banner says of a score that the server has not taken. */
export const describeUnsaved = ({ message }: Error) =>
  new TechnicalError({
    message:
      message === NETWORK_FAILURE ? t('library:network.offline_modal_explanation') : message || NO_REASON,
  });
