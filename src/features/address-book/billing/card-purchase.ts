import type { PaymentChoice } from '@/features/payment';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentStore } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { PaymentActions } from '@/store/payment/actions';
import { ignoreFailure } from '../requests';
import type { AddressDetailParams } from '../routes';

/** In Thailand a member card that is bought while signing up needs a billing address first. */
export const isCardPurchase = ({ formId, comeFrom, memberCartId }: AddressDetailParams): boolean =>
  currentStore.region() === 'tvyth' &&
  formId === 'mobileAccountCreateBillingAddressForm' &&
  comeFrom !== 'CheckoutMain' &&
  Boolean(memberCartId);

const loadCart = (cartId: string | undefined) =>
  ask<CartWsDTO>((getACartSuccess, getACartFailure) =>
    CartActions.getACart({ cartId, isFull: true, getACartSuccess, getACartFailure }),
  );

/** Puts the address on the card's cart, and loads what the payment sheet shows. Answers with the cart. */
export async function prepareCardPayment(memberCartId: string | undefined, addressId: string): Promise<CartWsDTO> {
  await ask((done, failed) => DeliveryActions.setBillingAddress({ cartId: memberCartId, addressId }, done, failed));
  const [cart] = await Promise.all([
    loadCart(memberCartId),
    ask((onSuccess, onFailure) => PaymentActions.getPaymentModes({ memberCartId, onSuccess, onFailure })),
    ask((done, failed) => PaymentActions.getPaymentImageList({}, done, failed)).catch(ignoreFailure),
    ask((done, failed) => PaymentActions.getPaymentDetails({}, done, failed)).catch(ignoreFailure),
  ]);
  return cart;
}

/** Puts a way to pay on the card's cart. Answers with the cart as it is then. */
export async function applyPaymentChoice(cart: CartWsDTO, choice: PaymentChoice): Promise<CartWsDTO> {
  const { selectedSavedCard, selectedPaymentMode, selectedSubPaymentGateway: subPaymentGateway } = choice;
  const memberCartId = cart.code;
  const card = (paymentDetailsId: string | undefined) => ({ paymentDetailsId, memberCartId });
  if (selectedSavedCard?.id) {
    await ask((done, failed) => PaymentActions.setCreditCard(card(selectedSavedCard.id), done, failed));
  } else {
    // The card of an earlier try must not be charged in place of the new choice.
    const earlier = cart.paymentInfo?.id;
    if (earlier) await ask((done, failed) => PaymentActions.deleteSelectedCreditCard(card(earlier), done, failed));
    const mode = { paymentModeId: selectedPaymentMode?.code ?? '', subPaymentGateway, memberCartId };
    await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
  }
  return loadCart(memberCartId);
}
