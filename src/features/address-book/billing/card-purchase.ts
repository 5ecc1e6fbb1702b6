import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { marketFacts } from '@/config/market-facts';
import { useCardPayment } from '@/features/payment';
import { ask } from '@/store/ask';
import { DeliveryActions } from '@/store/delivery/actions';
import type { AddressDetailParams } from '../routes';

/** Whether the address is for the bill of a member card that is bought while signing up. */
export const isCardPurchase = ({ formId, comeFrom, memberCartId }: AddressDetailParams): boolean =>
  Boolean(marketFacts().billsCardAtSignUp) &&
  formId === 'mobileAccountCreateBillingAddressForm' &&
  comeFrom !== 'CheckoutMain' &&
  Boolean(memberCartId);

/**
 * From a saved billing address to the payment of the member card. After a failure the page's button begins it again.
 */
export function useCardPurchase({ memberCartId, email, screenName }: AddressDetailParams) {
  const { open, sheet } = useCardPayment({ email, screenName });
  const begin = (addressId = '') =>
    open(async () => {
      await ask((done, failed) => DeliveryActions.setBillingAddress({ cartId: memberCartId, addressId }, done, failed));
      return memberCartId;
    });
  return { begin, sheet };
}

/** The payment follows at once: the page does not close, which is when other addresses are reported. */
export function reportBillingAddress(isChange: boolean): void {
  FaEventLog.sendFAEventLog(FaEventName.ADD_NEW_ADDRESS_SUCCESS, {});
  if (isChange) UxcamEvents.editAddressEvent();
  else UxcamEvents.newAddressEvent();
}
