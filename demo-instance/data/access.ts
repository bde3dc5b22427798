/** Six characters that lead the app to a client company. */
export const ACTIVATION_CODES: Record<string, string> = { SUMMIT: 'startcorvale', VALLEY: 'corvale-academy' };

/** The app keeps its other ways in beside some providers only, and tells these by their identifiers. */
export const SINGLE_SIGN_ON = { name: 'Corvale ID', identifier: 'linkedin' };

/** Where a code places its player; the last one makes a team manager. */
export const MAGIC_CODES: Record<string, string[] | 'manager'> = {
  WELCOME: ['Europe', 'Paris', 'Sales floor'],
  MAPLE: ['Americas', 'Toronto', 'Workshop'],
  LEADER: 'manager',
};

/** By the domain of an address: staff are known and confirm their address, guests need a code; all others may come. */
export const EMAIL_DOMAINS = { staff: 'corvale.example', guests: 'partner.example' };
