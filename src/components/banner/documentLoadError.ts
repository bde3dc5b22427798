import { t } from '@/i18n';
import { TechnicalError } from '@/store/errors';

/** What the player reads when a document can't be shown. */
export const documentLoadError = () =>
  new TechnicalError({ message: t('library:library_document_management_pdf.load_error') });
