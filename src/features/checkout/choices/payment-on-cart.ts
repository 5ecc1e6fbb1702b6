import { type PaymentChoice, wayToPay } from '@/features/payment';
import type { CartWsDTO } from '@/records/cart';
import type { PaymentModeEntry, SavedPaymentCard, TolvaryPayCard } from '@/records/payment';
import type { RootState } from '@/store/root-reducer';

export interface PaymentLists {
  modes: PaymentModeEntry[];
  cards: SavedPaymentCard[];
  /** Undefined until they are loaded. */
  oneClickCards?: TolvaryPayCard[];
}

export const paymentListsOf = ({ payment, oneClickPayCard }: RootState): PaymentLists => ({
  modes: payment.paymentModeListWsDTO?.paymentModes ?? [],
  cards: payment.paymentDetailsListWsDTO?.payments ?? [],
  oneClickCards: oneClickPayCard.tolvaryPayCardList?.cards,
});

/** The cart does not name the one-click card, which may have been removed since it was chosen. */
function withoutRemovedCard(last: PaymentChoice, listed: TolvaryPayCard[] | undefined): PaymentChoice {
  const { selectedOneClickPayCardToken: chosen, selectedOneClickPayCardMaskedCardNumber: _, ...others } = last;
  return chosen && listed?.every(({ token }) => token !== chosen) ? others : last;
}

/**
 * The cart's payment. Mode and card are only read from the cart, so the page cannot show one card while another is
 * charged. The last choice adds what the cart does not store.
 */
export function paymentOnCart(cart: CartWsDTO, lists: PaymentLists, last: PaymentChoice): PaymentChoice {
  const { modes, cards, oneClickCards } = lists;
  const code = cart.paymentMode?.code;
  if (!code) return {};
  const { paymentInfo } = cart;
  const card = paymentInfo?.id ? (cards.find(({ id }) => id === paymentInfo.id) ?? paymentInfo) : undefined;
  const extras = last.selectedPaymentMode?.code === code ? withoutRemovedCard(last, oneClickCards) : {};
  return {
    ...extras,
    selectedPaymentMode: modes.find((mode) => mode.code === code) ?? cart.paymentMode,
    selectedSavedCard: (card?.paymentMode?.code ?? code) === code ? card : undefined,
    selectedSubPaymentGateway: cart.selectedSubPaymentGateway ?? extras.selectedSubPaymentGateway,
  };
}

/** Whether a change from one to the other needs no request. */
export const isSameAtBackend = (one: PaymentChoice, other: PaymentChoice): boolean => wayToPay(one) === wayToPay(other);
