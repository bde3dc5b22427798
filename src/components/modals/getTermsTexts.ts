import { t } from '@/i18n';

/** Returns the texts of `MToS`, which is shown both before sign-up and on the home feed. */
export const getTermsTexts = () => ({
  title: t('common:tos.title'),
  instructions: t('common:tos.instruction'),
  readLabel: t('common:tos.read'),
  acceptLabel: t('common:accept'),
  declineLabel: t('common:decline'),
});
