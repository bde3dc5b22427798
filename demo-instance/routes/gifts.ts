import { creditsOf } from '../company/profile.ts';
import type { World } from '../company/world.ts';
import { GIFTS } from '../data/rewards.ts';
import { type Call, get, post, refusal } from '../http/http.ts';
import { coverOf, picture } from '../pictures/addresses.ts';

const countOrders = (world: World, giftId: number) =>
  world.accounts.filter(({ orders }) => orders.has(giftId)).length;

const showGifts = ({ world }: Call) =>
  GIFTS.map(({ name, description, icon, credits, stock, ordered }, index) => ({
    id: index + 1,
    name,
    description,
    credits,
    stock,
    orderNumber: ordered + countOrders(world, index + 1),
    picture: picture(coverOf(icon)),
  }));

/** The app tells the reasons apart by these numbers. */
const refuse = (reason: 1 | 2 | 3 | 4 | 5) => refusal(422, String(reason), reason);

function order({ world, account, body }: Call) {
  const giftId = Number(body.giftId);
  const gift = GIFTS[giftId - 1];
  const address = (body.values ?? {}) as Record<string, unknown>;
  const isComplete = ['firstname', 'lastname', 'phone', 'address', 'country'].every(field => address[field]);
  if (!gift || !isComplete) return refuse(1);
  if (gift.isPast) return refuse(5);
  if (account.orders.has(giftId)) return refuse(4);
  if (gift.ordered + countOrders(world, giftId) >= gift.stock) return refuse(2);
  if (creditsOf(account) < gift.credits) return refuse(3);
  account.orders.set(giftId, gift.credits);
  return { credits: creditsOf(account) };
}

export const giftRoutes = [get('/api/Gifts/me', showGifts), post('/api/GiftOrders/full', order)];
