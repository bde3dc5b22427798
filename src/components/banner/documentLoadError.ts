import { t } from '@/i18n';
import { BusinessError } from '@/store/errors';

/** What the player reads when a document can't be shown. */
export const documentLoadError = () =>
  new BusinessError(t('library:library_document_management_pdf.load_error'));
