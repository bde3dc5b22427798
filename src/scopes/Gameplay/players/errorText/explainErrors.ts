import { t } from '@/i18n';

const NUMBER_WORDS = ['common:two', 'common:three', 'common:four'] as const;

export function explainErrors(count: number) {
  if (count <= 1) return t('gameplay:errortext.explanation_single');
  const word = NUMBER_WORDS[count - 2];
  return t('gameplay:errortext.explanation_multiples', { nbErrors: word ? t(word) : count });
}
