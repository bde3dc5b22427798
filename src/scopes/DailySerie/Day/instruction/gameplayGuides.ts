import { t } from '@/i18n';
import { GAMEPLAY, GAMEPLAY_TYPES_TO_IMAGE } from '@/utils/constants';

const TEXT_NAMES = {
  [GAMEPLAY.MCQ]: 'mcq',
  [GAMEPLAY.SMCQ]: 'mcq',
  [GAMEPLAY.ERROR_TEXT]: 'error_text',
  [GAMEPLAY.OPEN_QUESTION]: 'open_question',
  [GAMEPLAY.NO_INTERACTION_CONTENT]: 'no_interaction_content',
  [GAMEPLAY.PICTURE_SPOT]: 'picture_spot',
  [GAMEPLAY.SWIPING_CARDS]: 'swiping_cards',
  [GAMEPLAY.ORDERING_CARDS]: 'ordering_cards',
} as const;

export type GameplayId = keyof typeof TEXT_NAMES;

/** A server may know gameplays that this version of the app does not. */
export const isKnownGameplay = (id: number | null | undefined): id is GameplayId => (id ?? 0) in TEXT_NAMES;

/** What a gameplay is called and how it is played; `image` names both its icon and its illustration. */
export const getGameplayGuide = (id: GameplayId) => ({
  title: t(`dailySerie:instruction_screen.item_alternate.gameplays_titles.${TEXT_NAMES[id]}`),
  instruction: t(`dailySerie:instruction_screen.modal.instruction.${TEXT_NAMES[id]}`),
  image: GAMEPLAY_TYPES_TO_IMAGE[id],
});
