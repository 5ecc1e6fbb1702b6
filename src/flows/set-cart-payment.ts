import { isRefusal } from '@/basics/outcome';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import type { PaymentModeChoice } from '@/store/payment/requests';

export interface CartPayment extends Pick<PaymentModeChoice, 'subPaymentGateway' | 'useEnrolledCard'> {
  /** Without one the cart is left without a payment. */
  paymentModeId?: string;
  /** A saved card. */
  cardId?: string;
}

async function replacePayment(cart: CartWsDTO, { paymentModeId, cardId, ...more }: CartPayment): Promise<void> {
  const memberCartId = cart.code;
  if (!paymentModeId) {
    await ask((onSuccess, onFailure) => PaymentActions.removePaymentMode({ memberCartId, onSuccess, onFailure }));
    return;
  }
  if (cardId) {
    const card = { paymentDetailsId: cardId, memberCartId };
    await ask((done, failed) => PaymentActions.setCreditCard(card, done, failed));
  }
  await ask((done, failed) => PaymentActions.setPaymentModes({ paymentModeId, memberCartId, ...more }, done, failed));
  const { paymentMode, paymentInfo: earlier } = cart;
  if (cardId || !earlier?.id || more.useEnrolledCard) return;
  const card = { paymentDetailsId: earlier.id, memberCartId };
  try {
    await ask((done, failed) => PaymentActions.deleteSelectedCreditCard(card, done, failed));
  } catch (error) {
    // It would be charged in place of the other card that the shopper wants. Another way to pay ignores it.
    if ((earlier.paymentMode ?? paymentMode)?.code === paymentModeId) throw error;
  }
}

/** The cart is paid as when it was loaded. `cardId` is the card that it has now. */
export async function restoreCartPayment(cart: CartWsDTO, cardId = cart.paymentInfo?.id): Promise<void> {
  const { paymentMode, paymentInfo, selectedSubPaymentGateway: subPaymentGateway } = cart;
  const before = { paymentModeId: paymentMode?.code, cardId: paymentInfo?.id, subPaymentGateway };
  await replacePayment({ ...cart, paymentInfo: { id: cardId } }, before);
}

/** Sets how a cart is paid. It keeps its saved card until the new payment is accepted. */
export async function setCartPayment(cart: CartWsDTO, payment: CartPayment): Promise<void> {
  try {
    await replacePayment(cart, payment);
  } catch (error) {
    // A new card whose mode was refused would be charged, although the shopper hears that the change has failed.
    if (payment.cardId && isRefusal(error)) await restoreCartPayment(cart, payment.cardId).catch(() => {});
    throw error;
  }
}

/** The saved card that an earlier attempt has set. Pages keep the cart of a purchase as it was created. */
const cardsOnCarts = new WeakMap<CartWsDTO, string | undefined>();

/**
 * Sets how a purchase in a cart of its own is paid, such as a top-up. Nobody sees that cart again before it is paid, so
 * any failure stops the payment: another card than the chosen one would be charged.
 */
export async function setPurchasePayment(cart: CartWsDTO, payment: CartPayment): Promise<void> {
  const { paymentModeId = '', cardId, subPaymentGateway } = payment;
  const memberCartId = cart.code;
  const card = (paymentDetailsId: string) => ({ paymentDetailsId, memberCartId });
  const earlier = cardsOnCarts.has(cart) ? cardsOnCarts.get(cart) : cart.paymentInfo?.id;
  if (cardId) {
    // Remembered first: the card may be set although the answer is lost.
    cardsOnCarts.set(cart, cardId);
    await ask((done, failed) => PaymentActions.setCreditCard(card(cardId), done, failed));
  } else if (earlier) {
    await ask((done, failed) => PaymentActions.deleteSelectedCreditCard(card(earlier), done, failed));
    cardsOnCarts.set(cart, undefined);
  }
  const mode = { paymentModeId, subPaymentGateway, memberCartId };
  await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
}
