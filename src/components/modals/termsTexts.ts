import { t } from '@/i18n';

/** The texts of `MToS`, the same before the sign-up and over the feed. */
export const getTermsTexts = () => ({
  title: t('common:tos.title'),
  instructions: t('common:tos.instruction'),
  readLabel: t('common:tos.read'),
  acceptLabel: t('common:accept'),
  declineLabel: t('common:decline'),
});
