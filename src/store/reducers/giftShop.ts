import { List } from 'immutable';
import { FETCH_GIFTS } from '../actions/giftShop';
import { Gift, GiftShop } from '../records/giftShop';
import { createReducer, onList } from './createReducer';

export const giftShopReducer = createReducer(GiftShop(), {
  [FETCH_GIFTS]: onList((shop, gifts) => shop.set('gifts', List(gifts.map(gift => Gift(gift))))),
});
