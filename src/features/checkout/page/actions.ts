import { selectDeliveryOption } from '../choices/delivery-option';
import { choosePayment, closePromotionSheet, openPaymentSheet } from '../choices/payment-sheets';
import { chooseConvenienceStore } from '../choices/pickup-contact';
import { placeOrder } from '../order/place-order';
import { showCheckoutFailure } from '../order/show-checkout-failure';
import { refreshCart } from './refresh-cart';
import type { CheckoutSession } from './session';
import type { CheckoutActions } from './types';

export const actionsOf = (session: CheckoutSession): CheckoutActions => ({
  refreshCart: () => refreshCart(session),
  whileBusy: session.whileBusy,
  showFailure: (error) => showCheckoutFailure(session, error),
  mark: session.set,
  setDeliverySlotId: (deliverySlotId) => session.set({ deliverySlotId }),
  setRefreshDeliveryOption(isAllowed) {
    session.refreshDeliveryOption = isAllowed;
  },
  selectDeliveryOption: (index) => selectDeliveryOption(session, index),
  chooseConvenienceStore: () => chooseConvenienceStore(session),
  openPaymentSheet: () => openPaymentSheet(session),
  choosePayment: (choice) => choosePayment(session, choice),
  openPromotionSheet: () => session.set({ openSheet: 'promotion' }),
  closePromotionSheet: (choice) => closePromotionSheet(session, choice),
  closeSheet: () => session.set({ openSheet: undefined }),
  placeOrder: () => placeOrder(session),
});
