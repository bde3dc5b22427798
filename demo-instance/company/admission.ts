import { EMAIL_DOMAINS, MAGIC_CODES } from '../data/access.ts';
import type { Account } from './accounts.ts';
import { chooseItem, clearDimension, placeAt, showSegmentation } from './segmentation.ts';

/** The settings by which somebody can be let in; the first one is the single sign-on. */
const STAFF = { id: 2 };
const CODE = { id: 3 };

const CLOSED = {
  validated: false as false | { id: number },
  canGoOn: false,
  codeAvailable: false,
  noneAvailable: false,
  segmentation: [] as ReturnType<typeof showSegmentation>,
};
type Admission = typeof CLOSED;

const domainOf = (email: string) => email.trim().toLowerCase().split('@').at(-1);

/** How the holder of an address can join. */
export function admit(email: string): Admission {
  const open = { ...CLOSED, canGoOn: true, codeAvailable: true };
  if (domainOf(email) === EMAIL_DOMAINS.staff) {
    return { ...open, validated: STAFF, segmentation: showSegmentation(placeAt('English', 'Europe')) };
  }
  return { ...open, noneAvailable: domainOf(email) !== EMAIL_DOMAINS.guests };
}

export const refuse = (): Admission => CLOSED;

const readCode = (code: unknown) => MAGIC_CODES[String(code).trim().toUpperCase()];

/** Whether a code lets somebody in. After a refused one, another can be tried. */
export const admitByCode = (code: unknown): Admission => ({
  ...CLOSED,
  canGoOn: true,
  codeAvailable: true,
  validated: readCode(code) ? CODE : false,
});

/** Gives a player what a code is for, and tells whether it is one. */
export function redeemCode(account: Account, code: unknown): 'manager' | 'place' | undefined {
  const place = readCode(code);
  if (place === 'manager') {
    account.team ??= [];
    return place;
  }
  if (!place) return undefined;
  // The region takes all else with it but the language.
  const language = clearDimension(account.segmentation, 2);
  account.segmentation = placeAt(...place).reduce((held, id) => chooseItem(held, id) ?? held, language);
  return 'place';
}

/** Staff open a link in a mail before they are let in. */
export const hasToConfirm = ({ email }: Account) => domainOf(email) === EMAIL_DOMAINS.staff;
