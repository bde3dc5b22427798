import { t } from '@/i18n';
import { GAMEPLAY } from '@/utils/constants';
import type { SPlayerProps } from './SPlayerProps';

const NUMBER_WORDS = ['common:two', 'common:three', 'common:four'] as const;

function explainErrors(count: number) {
  if (count <= 1) return t('gameplay:errortext.explanation_single');
  const word = NUMBER_WORDS[count - 2];
  return t('gameplay:errortext.explanation_multiples', { nbErrors: word ? t(word) : count });
}

/** The instruction and the button's label of a content's player. */
export function getPlayerTexts(
  content: SPlayerProps['content'],
): Pick<SPlayerProps, 'explanation' | 'buttonContent'> {
  switch (content.gameplayId) {
    case GAMEPLAY.MCQ:
      return { buttonContent: t('gameplay:submit') };
    case GAMEPLAY.ERROR_TEXT:
      return { explanation: explainErrors(content['Error Text']?.substitutes.length ?? 0) };
    case GAMEPLAY.OPEN_QUESTION:
      return { explanation: t('gameplay:openquestion.instruction'), buttonContent: t('gameplay:submit') };
    case GAMEPLAY.NO_INTERACTION_CONTENT:
      return { explanation: t('gameplay:nic.tooltip'), buttonContent: t('gameplay:nic.submit') };
    default:
      return {};
  }
}
