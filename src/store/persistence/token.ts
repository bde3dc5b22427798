import { keyStore } from '@/platform/storage/keyStore';
import { retry } from '@/utils/retry';
import { Player } from '../records/player';

const KEY = 'token';
const READ_PAUSE = 200;
/** Short, for a key store that has lost its key fails for good. */
const READ_LIMIT = 2_000;

/** The token stands with the player's id, for the key store outlives the app's removal, and backups lack it. */
const toSecret = ({ id, token }: Player) => (token ? `${id} ${token}` : null);

/** A player as the saved state may hold them: where there is a key store, without the token. */
export const withoutToken = (player: Player) => (keyStore.isAvailable ? player.set('token', null) : player);

/** Joins the kept token to the restored player, who is signed out without it. Rejects when it cannot be read. */
export async function withToken(player: Player): Promise<Player> {
  if (!keyStore.isAvailable || player.token) return player;
  const secret = await retry(() => keyStore.read(KEY), READ_PAUSE, READ_LIMIT);
  const owner = `${player.id} `;
  if (secret?.startsWith(owner)) return player.set('token', secret.slice(owner.length));
  return Number.isNaN(player.id) ? player : Player();
}

/** Keeps the token of the player to save, or removes that of whoever was signed in before. */
export async function keepToken(player: Player, kept: Player | undefined): Promise<void> {
  const secret = toSecret(player);
  if (kept && toSecret(kept) === secret) return;
  await (secret ? keyStore.write(KEY, secret) : keyStore.remove(KEY));
}
