/** Bodies wait in the saved queue as they are sent: a copy of the player in one never holds the token. */
export const withoutToken = <P extends { token?: unknown }>({ token: _, ...profile }: P) => profile;
