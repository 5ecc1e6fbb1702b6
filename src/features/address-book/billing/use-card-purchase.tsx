import { useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { CheckoutPaymentBottomSheet, checkoutPayment, type PaymentChoice } from '@/features/payment';
import { underOverlay } from '@/flows/under-overlay';
import type { NetworkError } from '@/network/network-error';
import type { CartWsDTO } from '@/records/cart';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import type { AddressDetailParams } from '../routes';
import { applyPaymentChoice, prepareCardPayment } from './card-purchase';

const showFailure = (error: unknown) =>
  Dialogs.showApiError((error as Partial<NetworkError> | undefined)?.getMessage?.());

/** From a saved billing address to the payment of the member card. After a failure the page's button begins it anew. */
export function useCardPurchase({ memberCartId, email, screenName }: AddressDetailParams) {
  /** Present while the sheet is open. */
  const [cart, setCart] = useState<CartWsDTO>();
  const closeSheet = () => setCart(undefined);

  const begin = (addressId = '') =>
    underOverlay(() => prepareCardPayment(memberCartId, addressId)).then(setCart, showFailure);

  const pay = useOneAtATime(async (choice: PaymentChoice) => {
    closeSheet();
    if (!cart || !choice.selectedPaymentMode) return;
    FaEventLog.sendFAEventLog(FaEventName.CHECKOUT_BUY_MEMBER_CARD, {});
    try {
      const advertisingId = (await LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID)) ?? undefined;
      await checkoutPayment({
        cartData: await underOverlay(() => applyPaymentChoice(cart, choice)),
        paymentModelList: currentStore.state()?.payment.paymentModeListWsDTO?.paymentModes ?? [],
        orderPayload: { memberCartId, advertisingId, saveToken: choice.saveToken },
        email,
        screenName,
      });
    } catch (error) {
      showFailure(error);
    }
  });

  const sheet = cart && (
    <CheckoutPaymentBottomSheet isRegisterPage cart={cart} onCloseEnd={pay} onCancel={closeSheet} />
  );
  return { begin, sheet };
}

/** There is no success message to report this from. */
export function reportBillingAddress(isChange: boolean): void {
  FaEventLog.sendFAEventLog(FaEventName.ADD_NEW_ADDRESS_SUCCESS, {});
  if (isChange) UxcamEvents.editAddressEvent();
  else UxcamEvents.newAddressEvent();
}
