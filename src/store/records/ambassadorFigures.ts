import type { Rate } from './ambassadorRows';
import { readNumber, toCount, withoutGaps } from './record';

export interface Rates {
  participationRate: Rate;
  correctAnswerRate: Rate;
  masteryRate: Rate;
  expositionRate: Rate;
}

export interface MostFailedQuestion {
  question: string;
  correctAnswerRate: Rate;
}

/** How the team does in one campaign. */
export interface ActivityFigures extends Rates {
  /** Today is a day off. */
  isTodayDisabled: boolean;
  /** Null while the figures are not known. */
  numPlayers: number | null;
  numQuestions: number | null;
  numPlayersWhoPlayedToday: number;
  numPlayersWhoFinished: number;
  mostFailed: readonly MostFailedQuestion[];
}

/** Not known, or without a play to reckon them from. */
export const NO_RATES: Rates = {
  participationRate: null,
  correctAnswerRate: null,
  masteryRate: null,
  expositionRate: null,
};

export const NO_ACTIVITY_FIGURES: ActivityFigures = {
  ...NO_RATES,
  isTodayDisabled: false,
  numPlayers: null,
  numQuestions: null,
  numPlayersWhoPlayedToday: 0,
  numPlayersWhoFinished: 0,
  mostFailed: [],
};

/** The fields of a record as a server may send them. */
type Reply<Fields> = { readonly [Name in keyof Fields]?: unknown };

const toRate = (value: unknown): Rate => readNumber(value) ?? null;

export const readRates = (reply: Reply<Rates>): Rates => ({
  participationRate: toRate(reply.participationRate),
  correctAnswerRate: toRate(reply.correctAnswerRate),
  masteryRate: toRate(reply.masteryRate),
  expositionRate: toRate(reply.expositionRate),
});

const readQuestion = (row: Reply<MostFailedQuestion>): MostFailedQuestion => ({
  question: String(row.question ?? ''),
  correctAnswerRate: toRate(row.correctAnswerRate),
});

export const readActivityFigures = (reply: Reply<ActivityFigures>): ActivityFigures => ({
  ...readRates(reply),
  isTodayDisabled: Boolean(reply.isTodayDisabled),
  numPlayers: toCount(reply.numPlayers),
  numQuestions: toCount(reply.numQuestions),
  numPlayersWhoPlayedToday: toCount(reply.numPlayersWhoPlayedToday),
  numPlayersWhoFinished: toCount(reply.numPlayersWhoFinished),
  mostFailed: Array.isArray(reply.mostFailed) ? withoutGaps(reply.mostFailed).map(readQuestion) : [],
});
