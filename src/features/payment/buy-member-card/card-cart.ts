import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { PaymentActions } from '@/store/payment/actions';
import type { PaymentChoice } from '../choose/payment-choice';

const loadCart = (cartId: string | undefined) =>
  ask<CartWsDTO>((getACartSuccess, getACartFailure) =>
    CartActions.getACart({ cartId, isFull: true, getACartSuccess, getACartFailure }),
  );

/** Loads the data of the payment sheet, where icons and saved cards are optional. Resolves with the card's cart. */
export async function loadPaymentSheetData(memberCartId: string | undefined): Promise<CartWsDTO> {
  const [cart] = await Promise.all([
    loadCart(memberCartId),
    ask((onSuccess, onFailure) => PaymentActions.getPaymentModes({ memberCartId, onSuccess, onFailure })),
    ask((done, failed) => PaymentActions.getPaymentImageList({}, done, failed)).catch(() => undefined),
    ask((done, failed) => PaymentActions.getPaymentDetails({}, done, failed)).catch(() => undefined),
  ]);
  return cart;
}

/** Sets the payment method of the card's cart. Resolves with the updated cart. */
export async function applyPaymentChoice(cart: CartWsDTO, choice: PaymentChoice): Promise<CartWsDTO> {
  const { selectedSavedCard, selectedPaymentMode, selectedSubPaymentGateway: subPaymentGateway } = choice;
  const memberCartId = cart.code;
  const card = (paymentDetailsId: string | undefined) => ({ paymentDetailsId, memberCartId });
  if (selectedSavedCard?.id) {
    await ask((done, failed) => PaymentActions.setCreditCard(card(selectedSavedCard.id), done, failed));
  } else {
    // The card of an earlier attempt must not be charged instead of the new choice.
    const earlier = cart.paymentInfo?.id;
    if (earlier) await ask((done, failed) => PaymentActions.deleteSelectedCreditCard(card(earlier), done, failed));
    const mode = { paymentModeId: selectedPaymentMode?.code ?? '', subPaymentGateway, memberCartId };
    await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
  }
  return loadCart(memberCartId);
}
