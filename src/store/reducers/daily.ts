import { List } from 'immutable';
import { ACTIVITY_TYPE, CARD_TYPE } from '@/utils/constants';
import { campaignToday } from '@/utils/days';
import {
  DAILY_START_DAILY_SERIE,
  type dailyStartDailySerie,
  FETCH_DAILY_SERIE_TIMELINES,
  UPDATE_LOCAL_CONTENTS_PLAYED,
  UPDATE_LOCAL_DAILY_PLAYERSCORE,
  UPDATE_LOCAL_DAILY_SERIE_TIMELINE_CALENDAR_DAY_STATUS,
  type updateLocalContentsPlayed,
  type updateLocalDailyPlayerscore,
  type updateLocalDailySerieTimelineCalendarDayStatus,
} from '../actions/campaign';
import { FETCH_CARDS } from '../actions/cards';
import type { Card } from '../records/activity';
import { DailySerieTimeline, Playerscore } from '../records/campaign';
import { Daily } from '../records/daily';
import { getTodayDay, updateDailySerie } from '../selectors/calendar';
import { createReducer, onList } from './createReducer';
import { changeFirst } from './lists';
import { toCard } from './toCard';

/** The home feed's reply also holds the campaigns; its other cards are those of another slice. */
function isCampaign(item: unknown): boolean {
  const { typeId, activity } = item as { typeId?: unknown; activity?: { typeId?: unknown } | null };
  return typeId === CARD_TYPE.ACTIVITY && activity?.typeId === ACTIVITY_TYPE.DAILY_SERIE;
}

/** A content has one playerscore: a further play replaces the points and keeps the date of the first. */
function savePlayerscore(state: Daily, { payload }: ReturnType<typeof updateLocalDailyPlayerscore>): Daily {
  const { dailySerieContentId, score, bonusPoints, questionPoints, chronoPoints } = payload;
  const { timeSpentQuestion, isCorrect, timeout, isBonusCorrect } = payload;
  const playerscores = state.dailyPlayerscores;
  const index = playerscores.findIndex(held => held.dailySerieContentId === dailySerieContentId);
  if (index < 0) return state.set('dailyPlayerscores', playerscores.push(Playerscore(payload)));
  const replaced = Playerscore({
    ...playerscores.get(index)?.toObject(),
    score,
    bonusPoints,
    questionPoints,
    chronoPoints,
    timeSpentQuestion,
    isCorrect,
    timeout,
    isBonusCorrect,
  });
  return state.set('dailyPlayerscores', playerscores.set(index, replaced));
}

function countStartedContent(state: Daily, { payload }: ReturnType<typeof updateLocalContentsPlayed>): Daily {
  const countIn = (entry: Card) => {
    const today = getTodayDay(entry);
    if (!today) return entry;
    const started = today.set('alreadyPlayed', today.alreadyPlayed + 1).set('date', campaignToday());
    return updateDailySerie(entry, dailySerie =>
      dailySerie
        .set(
          'days',
          dailySerie.days.map(day => (day === today ? started : day)),
        )
        .set('visitNb', started.order),
    );
  };
  return state.update('dailySeries', entries =>
    changeFirst(entries, ({ activity }) => activity?.id === payload.activityId, countIn),
  );
}

function setDayStatus(
  state: Daily,
  { payload }: ReturnType<typeof updateLocalDailySerieTimelineCalendarDayStatus>,
): Daily {
  const { activityId, dayId, status } = payload;
  return state.update('dailySerieTimelines', timelines =>
    changeFirst(
      timelines,
      timeline => timeline.activityId === activityId,
      timeline =>
        timeline.update('calendar', calendar =>
          changeFirst(
            calendar,
            day => day.dayId === dayId,
            day => day.set('status', status),
          ),
        ),
    ),
  );
}

export const dailyReducer = createReducer<Daily>(Daily(), {
  [FETCH_DAILY_SERIE_TIMELINES]: onList((state, items) =>
    state.set('dailySerieTimelines', List(items.map(item => DailySerieTimeline(item)))),
  ),
  [FETCH_CARDS]: onList((state, items) =>
    state.set('dailySeries', List(items.filter(isCampaign).map(item => toCard(item)))),
  ),
  [DAILY_START_DAILY_SERIE]: (state, { activityId }: ReturnType<typeof dailyStartDailySerie>) =>
    state.set('currentDailySerie', activityId),
  [UPDATE_LOCAL_DAILY_PLAYERSCORE]: savePlayerscore,
  [UPDATE_LOCAL_CONTENTS_PLAYED]: countStartedContent,
  [UPDATE_LOCAL_DAILY_SERIE_TIMELINE_CALENDAR_DAY_STATUS]: setDayStatus,
});
