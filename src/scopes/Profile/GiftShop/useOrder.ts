import { Platform } from 'react-native';
import { useInfo } from '@/components/banner/useInfo';
import { useSubmit } from '@/components/buttons/useSubmit';
import { useTypedDispatch } from '@/hooks';
import { t } from '@/i18n';
import { isInFront, navigateTo } from '@/navigation/navigateTo';
import { systemAlert } from '@/platform/display/systemAlert';
import type { ApiResult } from '@/store/actions/apiAction';
import { orderGift } from '@/store/actions/giftShop';
import { type Delivery, isComplete, toAddressBlock } from './delivery';
import { describeOrderResult } from './orderResult';

/** Whether the order may go to this address. A phone asks the player; the browser sends at once. */
async function checkDelivery(delivery: Delivery) {
  if (!isComplete(delivery)) {
    await systemAlert.ask(t('giftshop:giftshop_order.error.required'), '', [{ label: t('common:ok') }]);
    return false;
  }
  if (Platform.OS === 'web') return true;
  return systemAlert.ask(t('giftshop:giftshop_order.confirm.title'), toAddressBlock(delivery), [
    { label: t('giftshop:giftshop_order.confirm.confirm') },
    { label: t('giftshop:giftshop_order.confirm.back'), isCancel: true },
  ]);
}

function showResult(result: ApiResult) {
  const error = result.error ? result.payload : null;
  if (isInFront('Profile')) return navigateTo('GiftShopConfirmation', { error });
  // A slow answer must not pull the player out of a game.
  const { title, message } = describeOrderResult(error);
  systemAlert.show(title, message);
}

/** Places an order once, and never again by itself: one that got no answer may have been carried out. */
export function useOrder(giftId: number, delivery: Delivery) {
  const { requireOnline } = useInfo();
  const dispatch = useTypedDispatch();
  const send = async () => {
    // The connection can be lost while the player reads the address.
    const maySend = requireOnline() && (await checkDelivery(delivery)) && requireOnline();
    return maySend ? dispatch(orderGift({ giftId, values: delivery })) : undefined;
  };
  return useSubmit(send, showResult).submit;
}
