import { t } from '@/i18n';
import type { GiftFields } from '@/store/records/giftShop';

/** Down from so many, a gift is running out. */
const FEW = 10;

/** What a card says of a gift's stock. More can have been ordered than was offered. */
export function describeStock({ stock: offered, orderNumber }: Pick<GiftFields, 'stock' | 'orderNumber'>) {
  const stock = offered - orderNumber;
  const tag =
    stock > FEW
      ? t('giftshop:giftshop_dashboard.over_stock', { stock })
      : t('giftshop:giftshop_dashboard.only_stock', { stock });
  return { tag, soldOut: stock <= 0 };
}
