import type { GiftOrder } from '@/store/actions/giftShop';

export type Delivery = GiftOrder['values'];

/** The form's fields, in their order. */
export const DELIVERY_FIELDS = [
  { name: 'firstname', isRequired: true, input: { autoCapitalize: 'words' } },
  { name: 'lastname', isRequired: true, input: { autoCapitalize: 'words' } },
  { name: 'phone', isRequired: true, input: { keyboardType: 'phone-pad' } },
  { name: 'address', isRequired: true, input: {} },
  { name: 'additionalAddress', isRequired: false, input: {} },
  { name: 'country', isRequired: true, input: { autoCapitalize: 'words' } },
] as const;

/** The keys stand in the order in which they are sent. */
export const startDelivery = (firstname: string | null, lastname: string | null): Delivery => ({
  additionalAddress: '',
  address: '',
  country: '',
  firstname: firstname ?? '',
  lastname: lastname ?? '',
  phone: '',
});

export const isComplete = (delivery: Delivery) =>
  DELIVERY_FIELDS.every(({ name, isRequired }) => !isRequired || delivery[name].trim());

/** The address as on a parcel. */
export function toAddressBlock({
  firstname,
  lastname,
  phone,
  address,
  additionalAddress,
  country,
}: Delivery) {
  const lines = [`${firstname} ${lastname}`, phone, address, additionalAddress, country];
  return `\n${lines.filter(Boolean).join('\n')}\n`;
}
