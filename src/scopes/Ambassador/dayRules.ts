import dayjs from 'dayjs';
import type { ActivityStatus } from '@/components/progress/UActivityProgressNode';
import { COLORS } from '@/customization/colors';
import { t } from '@/i18n';
import type { PlayerActivity, PlayerWithCalendar, TeamCalendarDay } from '@/store/records/ambassadorRows';
import { localDay } from '@/utils/days';

type Calendar = readonly TeamCalendarDay[];

export interface ShownDay {
  key: string;
  status: ActivityStatus;
  /** Today's day, or the pending one. */
  isToday: boolean;
}

/** The first playable day before any that is dated today is pending: the player still has to play it. */
export function getShownDays(calendar: Calendar, isTodayDisabled: boolean, now: Date): ShownDay[] {
  const isDatedToday = ({ localDate }: TeamCalendarDay) => Boolean(localDate?.startsWith(localDay(now)));
  const current = calendar.find(day => isDatedToday(day) || (day.status === 'playable' && !isTodayDisabled));
  return calendar.map(day => ({
    key: String(day.order),
    status: day === current && !isDatedToday(day) ? 'pending' : day.status,
    isToday: day === current || isDatedToday(day),
  }));
}

/** Sums up a player's days; no colour while today's day is open, or was missed. */
export function getBorderColor(days: readonly ShownDay[], isTodayDisabled: boolean): string | undefined {
  if (!days.some(({ status }) => status === 'playable' || status === 'pending')) return COLORS.CORE_SUCCESS;
  if (isTodayDisabled) return COLORS.CORE_GREY;
  const current = days.find(({ isToday }) => isToday) ?? days.at(-1);
  if (current?.status === 'pending') return COLORS.CORE_WARNING;
  return current?.status === 'played' ? COLORS.CORE_SUCCESS : undefined;
}

/** A day counts from its local midnight, and a change of the clocks costs none. */
const daysSince = (date: string, now: Date) => dayjs(now).diff(date, 'day');

const countUnplayed = (calendar: Calendar) => calendar.filter(({ status }) => status !== 'played').length;

const describeLastPlay = (daysAgo: number) =>
  daysAgo > 0
    ? t('ambassador:leaderboard.played_day_ago', { count: daysAgo })
    : t('ambassador:leaderboard.played_today');

type Progress = Pick<PlayerWithCalendar, 'calendar' | 'lastPlayedDate'>;

/** Under a player's name in the list of a campaign. */
export function getProgressLabel({ calendar, lastPlayedDate }: Progress, isOver: boolean, now: Date): string {
  if (!lastPlayedDate) return t('ambassador:leaderboard.not_played');
  const count = countUnplayed(calendar);
  if (count === 0) return t('ambassador:leaderboard.finished');
  if (isOver) return t('ambassador:leaderboard.missed_sessions', { count });
  return describeLastPlay(daysSince(lastPlayedDate, now));
}

/** Under the days of a campaign on the player's own screen. */
export function getLastPlayedLabel(
  { calendar, lastPlayedDate, endDate }: Progress & Pick<PlayerActivity, 'endDate'>,
  now: Date,
): string {
  if (!lastPlayedDate) return t('ambassador:leaderboard.not_played');
  if (countUnplayed(calendar) === 0) return t('ambassador:leaderboard.finished');
  const daysAgo = daysSince(lastPlayedDate, now);
  if (daysAgo > 0 && daysSince(endDate, now) > 0) return t('ambassador:leaderboard.unfinished');
  return describeLastPlay(daysAgo);
}

/** A player is through with a campaign when its last day cannot be played any more. */
export const isThrough = (calendar: Calendar) => calendar.at(-1)?.status !== 'playable';
