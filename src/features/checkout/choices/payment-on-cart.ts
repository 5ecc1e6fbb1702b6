import { type PaymentChoice, wayToPay } from '@/features/payment';
import type { CartWsDTO } from '@/records/cart';
import type { PaymentModeEntry, SavedPaymentCard } from '@/records/payment';
import type { RootState } from '@/store/root-reducer';

export interface PaymentLists {
  modes: PaymentModeEntry[];
  cards: SavedPaymentCard[];
}

export const paymentListsOf = ({ payment }: Pick<RootState, 'payment'>): PaymentLists => ({
  modes: payment.paymentModeListWsDTO?.paymentModes ?? [],
  cards: payment.paymentDetailsListWsDTO?.payments ?? [],
});

/**
 * The cart's payment. Mode and card are only read from the cart, so the page cannot show one card while another is
 * charged. The last choice adds what the cart does not store.
 */
export function paymentOnCart(cart: CartWsDTO, { modes, cards }: PaymentLists, last: PaymentChoice): PaymentChoice {
  const code = cart.paymentMode?.code;
  if (!code) return {};
  const { paymentInfo } = cart;
  const card = paymentInfo?.id ? (cards.find(({ id }) => id === paymentInfo.id) ?? paymentInfo) : undefined;
  const extras = last.selectedPaymentMode?.code === code ? last : {};
  return {
    ...extras,
    selectedPaymentMode: modes.find((mode) => mode.code === code) ?? cart.paymentMode,
    selectedSavedCard: (card?.paymentMode?.code ?? code) === code ? card : undefined,
    selectedSubPaymentGateway: cart.selectedSubPaymentGateway ?? extras.selectedSubPaymentGateway,
  };
}

/** Whether a change from one to the other needs no request. */
export const isSameAtBackend = (one: PaymentChoice, other: PaymentChoice): boolean => wayToPay(one) === wayToPay(other);
