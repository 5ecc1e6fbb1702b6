import type { MemberAddress } from '@/records/address';

export interface AddressNeeds {
  needsPostalCode: boolean;
  regionSupportExpress: boolean;
}

/** Whether and how a saved address can be chosen. The hint is a code of the message catalogue. */
export function addressAvailability(address: MemberAddress, { needsPostalCode, regionSupportExpress }: AddressNeeds) {
  const lacksPostalCode = needsPostalCode && !address.postalCode;
  // An address that the backend has not checked may be tried.
  const isSelectable = address.isHomeExpressDeliverySupported !== false && !lacksPostalCode;
  const otherwise = lacksPostalCode ? 'CHECKOUT_NO_POSTCODE_DELIVERY_DESC' : undefined;
  return {
    isSelectable,
    isDimmed: !(address.isHomeExpressDeliverySupported && regionSupportExpress),
    hint: isSelectable ? 'CHECKOUT_FAST_DELIVERY_DESC' : otherwise,
  };
}

/** The initially selected address: the one on the bag, else the last used one, else the default one. */
export function firstChoice(book: MemberAddress[], idOnCart?: string, lastUsedId?: string): string | undefined {
  const withId = (wanted?: string) => book.find(({ id }) => id === wanted);
  return (withId(idOnCart) ?? withId(lastUsedId) ?? book.findLast((one) => one.isDefaultShippingAddress))?.id;
}
