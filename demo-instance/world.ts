import { randomBytes } from 'node:crypto';
import { gameLevelOf } from './data/instance.ts';
import { PEOPLE } from './data/people.ts';
import { groupOfItem } from './data/segmentation.ts';

export type AccountStatus = 'active' | 'created' | 'complete' | 'waitingForEmailConfirmation';

export interface Account {
  id: number;
  password: string;
  /** What the API shows of a player. */
  player: {
    id: number;
    firstName: string;
    lastName: string;
    email: string;
    status: AccountStatus;
    active: boolean;
    globalScore: number;
    credits: number;
    segmentation: NonNullable<ReturnType<typeof groupOfItem>>[];
    followings: { id: number; firstName: string; lastName: string }[];
    [field: string]: unknown;
  };
}

export const DEMO_PASSWORD = 'play-every-day';

/** Who can sign in, and what each login shows. */
export const DEMO_LOGINS = [
  { email: 'ana.moreau@demo.example', shows: 'an active player and team manager' },
  { email: 'new.player@demo.example', shows: 'an account that has not been through the first steps' },
  { email: 'unconfirmed@demo.example', shows: 'an account that waits for its e-mail to be confirmed' },
  { email: 'disabled@demo.example', shows: 'an account that has been disabled' },
];

type Draft = Partial<Account['player']> & { email: string };

export class World {
  readonly accounts: Account[] = [];
  #tokens = new Map<string, Account>();

  addAccount({ email, ...draft }: Draft, password = DEMO_PASSWORD): Account {
    const id = Math.max(1000, ...this.accounts.map(account => account.id)) + 1;
    const player: Account['player'] = {
      id,
      firstName: '',
      lastName: '',
      email,
      status: 'active',
      active: true,
      globalScore: 0,
      credits: 0,
      segmentation: [],
      followings: [],
      pushNotifications: false,
      emailNotifications: true,
      notificationHour: 9,
      tosAcceptedOn: new Date().toISOString(),
      createdAt: new Date().toISOString(),
      badges: [],
      profilePicture: null,
      passport: null,
      extraInfo: null,
      ...draft,
    };
    const account = { id: player.id, password, player };
    this.accounts.push(account);
    return account;
  }

  findByEmail(email: unknown): Account | undefined {
    const wanted = String(email).trim().toLowerCase();
    return this.accounts.find(({ player }) => player.email.toLowerCase() === wanted);
  }

  accountOf(token: string): Account | undefined {
    return this.#tokens.get(token);
  }

  signIn(account: Account): string {
    const token = randomBytes(24).toString('hex');
    this.#tokens.set(token, account);
    return token;
  }

  signOut(token: string) {
    this.#tokens.delete(token);
  }
}

/** The player as the log-in family of replies holds it. */
export const showPlayer = ({ player }: Account) => ({
  ...player,
  gameLevel: gameLevelOf(player.globalScore),
});

export function createWorld(): World {
  const world = new World();
  const home = [10, 110, 210].map(groupOfItem).filter(group => group !== undefined);
  for (const person of PEOPLE) {
    world.addAccount({ ...person, credits: person.globalScore, segmentation: home });
  }
  world.addAccount({
    email: 'new.player@demo.example',
    firstName: 'Nora',
    lastName: 'Weber',
    status: 'created',
  });
  world.addAccount({
    email: 'unconfirmed@demo.example',
    firstName: 'Uli',
    lastName: 'Brandt',
    status: 'waitingForEmailConfirmation',
  });
  world.addAccount({ email: 'disabled@demo.example', firstName: 'Dora', lastName: 'Lind', active: false });
  return world;
}
