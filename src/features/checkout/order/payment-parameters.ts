import { ownFlowOf, type PaymentFuncParameters } from '@/features/payment';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { currentPayment } from '../choices/apply-payment';
import { paymentListsOf } from '../choices/payment-on-cart';
import type { CheckoutSession } from '../page/session';
import { shownRows } from '../rows/row-order';

/** The order as the page shows it now, for the payment dispatch. */
export function paymentParameters(
  session: CheckoutSession,
  advertisingId: string | undefined,
): Omit<PaymentFuncParameters, 'terms'> {
  const state = storeState();
  const cart = currentCart();
  const { selectedPaymentMode: mode, selectedSavedCard: card, ...payment } = currentPayment(session);
  const { sskey, ecid, shopbackid, utmSource, utmMedium, utmCampaign, utmTerm, utmContent } = state.app;
  // A slot that was chosen for another delivery method is no longer shown, and must not be sent.
  const hasSlot = shownRows(cart, state).some(({ id }) => id === 'timeslot');
  return {
    cartData: cart,
    paymentModelList: paymentListsOf(state).modes,
    ...ownFlowOf(mode),
    orderPayload: {
      checkoutType: 'CheckoutNormal',
      deliverySlotId: hasSlot ? session.state.deliverySlotId : undefined,
      maskedCardNo: card?.cardNumber,
      saveToken: !card && payment.saveToken,
      cardId: payment.selectedOneClickPayCardToken,
      bankCode: payment.selectedOneClickPayCardMaskedCardNumber ?? '',
      ...{ sskey, advertisingId, ecid, shopbackid, utmSource, utmMedium, utmCampaign, utmTerm, utmContent },
    },
  };
}
