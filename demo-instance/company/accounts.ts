import { type Day, localToday } from './dates.ts';
import type { ContentScore, Stars } from './scores.ts';

/** "signup" is an account whose holder has not been through the sign-up; the app shows the others' own screens. */
type AccountStatus = 'signup' | 'waitingForEmailConfirmation' | 'created' | 'active';

export interface Account {
  id: number;
  email: string;
  /** Players of the single sign-on have none. */
  password: string | null;
  /** The single sign-on that the account belongs to. */
  passport: string | null;
  firstName: string;
  lastName: string;
  status: AccountStatus;
  active: boolean;
  createdAt: string;
  tosAcceptedOn: string | null;
  picture: string | null;
  extraInfo: string | null;
  pushNotifications: boolean;
  emailNotifications: boolean;
  notificationHour: number;
  /** The answers that place the player, by item id. */
  segmentation: number[];
  followings: number[];
  /** The players whom a team manager looks after; null for everybody else. */
  team: number[] | null;
  /** Activities that have been read. */
  read: number[];
  /** The price of each gift ordered, by gift id. */
  orders: Map<number, number>;
  /** The day of the last answer to the satisfaction survey. */
  surveyedOn: Day | null;
  scores: ContentScore[];
  /** The day of each replay in the library. */
  replays: Day[];
  /** By content id, wherever the content was played. */
  stars: Map<number, Stars>;
}

export type AccountDraft = Partial<Account> & Pick<Account, 'id' | 'email'>;

export const createAccount = (draft: AccountDraft): Account => ({
  password: null,
  passport: null,
  firstName: '',
  lastName: '',
  status: 'active',
  active: true,
  createdAt: `${localToday()}T08:00:00.000Z`,
  tosAcceptedOn: new Date().toISOString(),
  picture: null,
  extraInfo: null,
  pushNotifications: false,
  emailNotifications: true,
  notificationHour: 9,
  segmentation: [],
  followings: [],
  team: null,
  read: [],
  orders: new Map(),
  surveyedOn: null,
  scores: [],
  replays: [],
  stars: new Map(),
  ...draft,
});
