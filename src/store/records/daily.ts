import { List, type RecordOf } from 'immutable';
import { Card } from './activity';
import { DailySerieTimeline, Playerscore } from './campaign';
import { defineRecord, listOf, optionalNumber } from './record';

/** The `daily` slice: the player's campaigns. */
export interface DailyFields {
  dailySeries: List<Card>;
  /** The activity id of the campaign opened last. */
  currentDailySerie: number | null;
  dailyPlayerscores: List<Playerscore>;
  dailySerieTimelines: List<DailySerieTimeline>;
}
export type Daily = RecordOf<DailyFields>;
export const Daily = defineRecord<DailyFields>('Daily', {
  dailySeries: [List(), listOf(() => Card)],
  currentDailySerie: optionalNumber,
  dailyPlayerscores: [List(), listOf(() => Playerscore)],
  dailySerieTimelines: [List(), listOf(() => DailySerieTimeline)],
});
