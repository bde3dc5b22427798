import { CHRONO_GAMEPLAY, GAMEPLAY } from '@/utils/constants';
import type { DailySerieContent } from '../records/campaign';
import type { Content } from '../records/content';
import type { GameItem } from '../records/media';
import type { Plain } from '../records/toPlain';

type Question = Plain<GameItem> | null | undefined;

/** Long questions bring more time: 100 ms for each character beyond 80. */
const extraTime = (question: Question) => 100 * Math.max(0, (question?.data?.length ?? 0) - 80);

/** The time to answer a content, in milliseconds. */
export function getPlayChronoTime(content: Plain<Content>): number {
  switch (content.gameplayId) {
    case GAMEPLAY.MCQ:
      return CHRONO_GAMEPLAY.MCQ + extraTime(content.QCM?.question);
    case GAMEPLAY.SMCQ:
      return CHRONO_GAMEPLAY.SMCQ + extraTime(content.SQCM?.question);
    case GAMEPLAY.ERROR_TEXT:
      return CHRONO_GAMEPLAY.ERROR_TEXT;
    case GAMEPLAY.OPEN_QUESTION:
      return CHRONO_GAMEPLAY.OPEN_QUESTION + extraTime(content['Open Question']?.question);
    case GAMEPLAY.PICTURE_SPOT: {
      const spots = content['Picture Spot']?.spots ?? [];
      return spots.reduce(
        (time, { question }) => time + CHRONO_GAMEPLAY.PICTURE_SPOT + extraTime(question),
        0,
      );
    }
    case GAMEPLAY.SWIPING_CARDS: {
      const game = content['Swiping Cards'];
      return CHRONO_GAMEPLAY.SWIPING_CARDS * (game?.propositions.length ?? 0) + extraTime(game?.question);
    }
    case GAMEPLAY.ORDERING_CARDS: {
      const game = content['Ordering Cards'];
      return CHRONO_GAMEPLAY.ORDERING_CARDS * (game?.cards.length ?? 0) + extraTime(game?.question);
    }
    default:
      return 0;
  }
}

const READ_TIME = 6_000;

/** The time to read a content before its clock starts, in milliseconds. */
export function getReadChronoTime(content: Plain<Content>): number {
  switch (content.gameplayId) {
    case GAMEPLAY.MCQ:
      return READ_TIME + extraTime(content.QCM?.question);
    case GAMEPLAY.SMCQ:
      return READ_TIME + extraTime(content.SQCM?.question);
    case GAMEPLAY.OPEN_QUESTION:
      return READ_TIME + extraTime(content['Open Question']?.question);
    case GAMEPLAY.SWIPING_CARDS:
      return READ_TIME + extraTime(content['Swiping Cards']?.question);
    default:
      return 0;
  }
}

function announcedTime(content: Plain<Content>) {
  const reading = content.gameplayId === GAMEPLAY.ORDERING_CARDS ? 0 : 10_000;
  const answering = content.gameplayId === GAMEPLAY.NO_INTERACTION_CONTENT ? 0 : 20_000;
  return 0.75 * getPlayChronoTime(content) + reading + answering;
}

/** How long a day's contents take, in whole minutes from 1 to 10. */
export function getSessionTime(contents: readonly Pick<Plain<DailySerieContent>, 'content'>[]) {
  const time = contents.reduce((sum, { content }) => sum + (content ? announcedTime(content) : 0), 0);
  return Math.min(10, Math.max(1, Math.floor(time / 60_000)));
}
