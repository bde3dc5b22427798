import { isDateText } from '@/utils/days';
import { imgix } from '@/utils/mediaUrls';
import { mergeDeep } from '@/utils/mergeDeep';
import { withoutGaps } from './record';

/** A share from 0 to 1; null where there is nothing to divide by. */
export type Rate = number | null;

export interface TeamPlayer {
  id: number;
  firstName: string;
  lastName: string;
  profilePictureUrl: string;
  /** Whether the player is in the manager's team. */
  followed: boolean;
}

export interface TeamActivity {
  /** 0 for a campaign that is not loaded. */
  id: number;
  name: string;
  endDate: string;
  numSessions: number;
  coverUrl: string;
  participationRate: Rate;
}

export interface TeamCalendarDay {
  order: number;
  status: 'played' | 'missed' | 'playable';
  localDate?: string | null;
}

/** A player of the team within one campaign. */
export interface PlayerWithCalendar extends TeamPlayer {
  calendar: readonly TeamCalendarDay[];
  /** The day of the last session, "YYYY-MM-DD". */
  lastPlayedDate: string | null;
}

/** A campaign of one player of the team. */
export interface PlayerActivity {
  id: number;
  name: string;
  endDate: string;
  coverUrl: string;
  globalRank: number | null;
  teamRank: number | null;
  score: number | null;
  calendar: readonly TeamCalendarDay[];
  lastPlayedDate: string | null;
  masteryRate: Rate;
  correctAnswerRate: Rate;
}

const PLAYER: TeamPlayer = { id: 0, firstName: '', lastName: '', profilePictureUrl: '', followed: false };
const PLAYER_WITH_CALENDAR: PlayerWithCalendar = { ...PLAYER, calendar: [], lastPlayedDate: null };

const ACTIVITY: TeamActivity = {
  id: 0,
  name: '',
  endDate: '2000-01-01T00:00:00.000Z',
  numSessions: 0,
  coverUrl: '',
  participationRate: 0,
};
const PLAYER_ACTIVITY: PlayerActivity = {
  id: 0,
  name: '',
  endDate: ACTIVITY.endDate,
  coverUrl: '',
  globalRank: null,
  teamRank: null,
  score: null,
  calendar: [],
  lastPlayedDate: null,
  masteryRate: null,
  correctAnswerRate: null,
};

/** A server's row, whose other keys stay. Screens rely on its texts and lists, which may be null there. */
type Row<T> = Partial<T> | null;

const playerTexts = (row?: Row<TeamPlayer>) => ({
  firstName: row?.firstName ?? '',
  lastName: row?.lastName ?? '',
  profilePictureUrl: row?.profilePictureUrl ?? '',
});
const activityTexts = (row?: Row<TeamActivity | PlayerActivity>) => ({
  name: row?.name ?? '',
  coverUrl: row?.coverUrl ?? '',
  endDate: isDateText(row?.endDate) ? row.endDate : ACTIVITY.endDate,
});

const calendarOf = (row?: Row<PlayerWithCalendar | PlayerActivity>) =>
  Array.isArray(row?.calendar) ? withoutGaps<TeamCalendarDay>(row.calendar) : [];

export const createPlayer = (row?: Row<TeamPlayer>): TeamPlayer =>
  mergeDeep(PLAYER, { ...row, ...playerTexts(row), profilePictureUrl: imgix(row?.profilePictureUrl) });

export const createActivity = (row?: Row<TeamActivity>): TeamActivity =>
  mergeDeep(ACTIVITY, { ...row, ...activityTexts(row) });

export const createPlayerWithCalendar = (row?: Row<PlayerWithCalendar>): PlayerWithCalendar =>
  mergeDeep(PLAYER_WITH_CALENDAR, { ...row, ...playerTexts(row), calendar: calendarOf(row) });

export const createPlayerActivity = (row?: Row<PlayerActivity>): PlayerActivity =>
  mergeDeep(PLAYER_ACTIVITY, { ...row, ...activityTexts(row), calendar: calendarOf(row) });
