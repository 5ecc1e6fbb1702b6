import { isRefusal } from '@/basics/outcome';
import { AppConfigHelper } from '@/config/app-config-helper';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import type { PaymentModeChoice } from '@/store/payment/actions';
import { PaymentActions } from '@/store/payment/actions';

export interface CartPayment extends Pick<PaymentModeChoice, 'subPaymentGateway' | 'useEnrolledCard'> {
  /** Without one the cart is left without a payment. */
  paymentModeId?: string;
  /** A saved card. */
  cardId?: string;
}

const setCard = ({ code: memberCartId }: CartWsDTO, paymentDetailsId: string) =>
  ask((done, failed) => PaymentActions.setCreditCard({ paymentDetailsId, memberCartId }, done, failed));

const removeCard = ({ code: memberCartId }: CartWsDTO, paymentDetailsId: string) =>
  ask((done, failed) => PaymentActions.deleteSelectedCreditCard({ paymentDetailsId, memberCartId }, done, failed));

const setMode = ({ code: memberCartId }: CartWsDTO, mode: Omit<PaymentModeChoice, 'memberCartId'>) =>
  ask((done, failed) => PaymentActions.setPaymentModes({ ...mode, memberCartId }, done, failed));

/** The rest of a change of payment. `cardNow` is the saved card that the cart has by then. */
async function finishChange(cart: CartWsDTO, payment: CartPayment, cardNow: string | undefined): Promise<void> {
  const { paymentModeId, cardId, ...more } = payment;
  if (!paymentModeId) {
    const memberCartId = cart.code;
    await ask((onSuccess, onFailure) => PaymentActions.removePaymentMode({ memberCartId, onSuccess, onFailure }));
    return;
  }
  await setMode(cart, { paymentModeId, ...more });
  if (cardId || !cardNow || more.useEnrolledCard) return;
  const earlierMode = cart.paymentInfo?.paymentMode ?? cart.paymentMode;
  await removeCard(cart, cardNow).catch((error) => {
    // It would be charged in place of the other card that the shopper wants. Another way to pay ignores it.
    if (earlierMode?.code === paymentModeId) throw error;
  });
}

/** The cart is paid as when it was loaded. `cardNow` is the saved card that it has now. */
export async function restoreCartPayment(cart: CartWsDTO, cardNow = cart.paymentInfo?.id): Promise<void> {
  const { paymentMode, paymentInfo, selectedSubPaymentGateway: subPaymentGateway } = cart;
  const useEnrolledCard = AppConfigHelper.validAppliedStaffDiscountPromo(cart) !== undefined;
  const before = { paymentModeId: paymentMode?.code, cardId: paymentInfo?.id, subPaymentGateway, useEnrolledCard };
  if (before.paymentModeId && before.cardId) await setCard(cart, before.cardId);
  await finishChange(cart, before, cardNow);
}

/** Sets how a cart is paid. It keeps its saved card until the new payment is accepted. */
export async function setCartPayment(cart: CartWsDTO, payment: CartPayment): Promise<void> {
  const newCard = payment.paymentModeId && payment.cardId;
  if (newCard) await setCard(cart, newCard);
  try {
    await finishChange(cart, payment, cart.paymentInfo?.id);
  } catch (error) {
    // The new card would be charged, although the shopper hears that the change has failed.
    if (newCard && isRefusal(error)) await restoreCartPayment(cart, newCard).catch(() => {});
    throw error;
  }
}

/**
 * The saved cards that earlier attempts may have left on a cart: several if an answer was lost. Pages keep the cart of a
 * purchase as it was created.
 */
const cardsOnCarts = new WeakMap<CartWsDTO, string[]>();

/**
 * Sets how a purchase in a cart of its own is paid, such as a top-up. Nobody sees that cart again before it is paid, so
 * any failure stops the payment: another card than the chosen one would be charged.
 */
export async function setPurchasePayment(cart: CartWsDTO, payment: CartPayment): Promise<void> {
  const { paymentModeId = '', cardId, subPaymentGateway } = payment;
  const earlier = cardsOnCarts.get(cart) ?? [cart.paymentInfo?.id ?? []].flat();
  if (cardId) {
    await setCard(cart, cardId).catch((error) => {
      if (!isRefusal(error)) cardsOnCarts.set(cart, [...earlier, cardId]);
      throw error;
    });
    cardsOnCarts.set(cart, [cardId]);
  } else {
    for (const card of earlier) await removeCard(cart, card);
    cardsOnCarts.set(cart, []);
  }
  await setMode(cart, { paymentModeId, subPaymentGateway });
}
