import type { RootState } from '../state';

export const getGiftShop = (state: RootState) => state.giftShop;
export const getGifts = (state: RootState) => getGiftShop(state).gifts;
export const getGift = (giftId: number) => (state: RootState) =>
  getGifts(state).find(({ id }) => id === giftId);
