import type { RecordOf } from 'immutable';
import { Player } from './player';
import { defineRecord, nested, optionalText, wholeNumber } from './record';

export interface LeaderboardEntryFields {
  activityId: number;
  startDate: string | null;
  endDate: string | null;
  id: number;
  lastUpdate: string | null;
  periodTypeId: number;
  playerId: number;
  player: Player | null;
  rank: number | null;
  score: number | null;
}
export type LeaderboardEntry = RecordOf<LeaderboardEntryFields>;
export const LeaderboardEntry = defineRecord<LeaderboardEntryFields>('LeaderboardEntry', {
  activityId: [0],
  startDate: optionalText,
  endDate: optionalText,
  id: [0],
  lastUpdate: optionalText,
  periodTypeId: [0],
  playerId: [0],
  player: [null, nested(() => Player)],
  rank: [0, wholeNumber],
  score: [0, wholeNumber],
});
