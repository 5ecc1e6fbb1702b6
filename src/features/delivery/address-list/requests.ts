/*
 * Turns two store requests for the checkout's addresses into promises; both reject when the
 * request fails, so callers handle the error.
 */
import type { MemberAddress } from '@/records/address';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { DeliveryActions } from '@/store/delivery/actions';

/** The member's addresses in the country that the cart goes to. */
export async function loadAddresses(): Promise<MemberAddress[]> {
  // The country is read at call time, and is undefined when the cart has none.
  const country = currentCart().orderCountry?.isocode;
  const answer = await ask((onSuccess, onFailure) =>
    DeliveryActions.getDeliveryAddress({ country, onSuccess, onFailure }),
  );
  // An answer without addresses becomes an empty list, so callers can destructure it.
  return answer.addresses ?? [];
}

export function putAddressOnCart(addressId: string, isBillingAddress: boolean): Promise<unknown> {
  const request = isBillingAddress ? DeliveryActions.setBillingAddress : DeliveryActions.setDeliveryAddress;
  return ask((done, failed) => request({ addressId }, done, failed));
}
