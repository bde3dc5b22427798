import type { ContentScore } from '@/types/contentScore';

/** After an answer the card, the total and the question move on one after the other. */
interface BonusRound {
  /** The card that is shown; past the last one at the end. */
  currentIndex: number;
  /** The content that the question is about, which keeps its answer in view until the total has grown. */
  questionIndex: number;
  playerTotalScore: number;
  /** Of each content that is answered. */
  bonuses: readonly number[];
  /** The current card shows its points. */
  showScore: boolean;
}

export type BonusStep = { type: 'answer'; bonus: number } | { type: 'showPoints' | 'nextCard' | 'addPoints' };

export const startRound = (playerTotalScore: number): BonusRound => ({
  currentIndex: 0,
  questionIndex: 0,
  playerTotalScore,
  bonuses: [],
  showScore: false,
});

export const pointsOf = (score: ContentScore | undefined, bonus = 0) =>
  (score?.questionPoints ?? 0) + (score?.chronoPoints ?? 0) + bonus;

export function stepRound(round: BonusRound, step: BonusStep, scores: readonly ContentScore[]): BonusRound {
  const { currentIndex, questionIndex, playerTotalScore, bonuses } = round;
  switch (step.type) {
    case 'answer':
      return { ...round, bonuses: [...bonuses, step.bonus] };
    case 'showPoints':
      return { ...round, showScore: true };
    case 'nextCard':
      return { ...round, currentIndex: currentIndex + 1, showScore: false };
    case 'addPoints':
      return {
        ...round,
        playerTotalScore: playerTotalScore + pointsOf(scores[questionIndex], bonuses[questionIndex]),
        questionIndex: Math.min(currentIndex, scores.length - 1),
      };
  }
}
