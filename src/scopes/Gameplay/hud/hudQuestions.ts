import type { Content } from '@/store/records/content';
import type { Plain } from '@/store/records/toPlain';
import { getReadChronoTime } from '@/store/selectors/clocks';
import { GAMEPLAY, GAMEPLAY_MAP } from '@/utils/constants';

/** One for most gameplays, one for each spot of a picture, and none for an error text. */
export function getQuestions(content: Plain<Content>): string[] {
  switch (content.gameplayId) {
    case GAMEPLAY.MCQ:
    case GAMEPLAY.SMCQ:
    case GAMEPLAY.OPEN_QUESTION:
    case GAMEPLAY.SWIPING_CARDS:
      return [content[GAMEPLAY_MAP[content.gameplayId]]?.question?.data ?? ''];
    case GAMEPLAY.PICTURE_SPOT:
      return content['Picture Spot']?.spots.map(({ question }) => question?.data ?? '') ?? [];
    default:
      return [];
  }
}

export const hasQuestion = (questions: readonly string[]) => questions.some(Boolean);

export const hasReadPhase = (content: Plain<Content>) =>
  getReadChronoTime(content) > 0 && hasQuestion(getQuestions(content));
