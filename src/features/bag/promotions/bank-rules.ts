import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import type { SavedPaymentCard } from '@/records/payment';
import { earnsOffer, FREE_DELIVERY, isEnrolledCard, isOfProgramme } from '@/rules/bag/bank-promotions';

export const asksForEnrolment = ({ uid, needEnrollment }: BankDayPromotion): boolean =>
  uid === 'hsbc' && needEnrollment === true;

/** Free delivery is not an offer for a cart whose delivery is free already. */
export function isWorthOffering(promotion: BankDayPromotion, cart: CartWsDTO, selected: string[]): boolean {
  if (promotion.accountId !== FREE_DELIVERY.accountId) return true;
  const waived = cart.waivedDeliveryCost?.value;
  const isWaived = waived !== undefined && waived === cart.originalDeliveryCost?.value;
  return !isWaived || selected.includes(FREE_DELIVERY.uid) || selected.includes(FREE_DELIVERY.accountId);
}

/** A payment for the cart. Without a card one is still to be entered. */
export interface OfferPayment {
  modeCode?: string;
  card?: SavedPaymentCard;
}

const cardOn = ({ paymentInfo }: CartWsDTO, cards: SavedPaymentCard[]): SavedPaymentCard | undefined =>
  cards.find(({ id }) => id === paymentInfo?.id) ?? paymentInfo;

/** The payment that earns an offer, with a saved card if one does. Undefined when the cart's own payment earns it. */
export function paymentForOffer(
  offer: BankDayPromotion,
  cards: SavedPaymentCard[],
  cart: CartWsDTO,
): OfferPayment | undefined {
  if (earnsOffer(offer, cart.paymentMode?.code, cardOn(cart, cards))) return undefined;
  const card = cards.find((one) => !one.dimmed && earnsOffer(offer, one.paymentMode?.code, one));
  // Without a linked card the backend says what to do.
  if (!card && isOfProgramme(offer)) return undefined;
  return { card, modeCode: card?.paymentMode?.code ?? offer.supportedPaymentModesCode?.[0] ?? cart.paymentMode?.code };
}

/**
 * Staff pay with the enrolled card for their discount. Without it they keep another card that the cart has, or get their
 * first other one, or enter a new one. While an offer of the programme is on the cart, all others are dimmed.
 */
export function paymentForStaff(wantsDiscount: boolean, cards: SavedPaymentCard[], cart: CartWsDTO): OfferPayment {
  const modeCode = cart.paymentMode?.code;
  if (!wantsDiscount) {
    const others = cards.filter((card) => !isEnrolledCard(card));
    const kept = others.find(({ id }) => id === cart.paymentInfo?.id);
    return { modeCode, card: kept ?? others.find(({ dimmed }) => !dimmed) ?? others[0] };
  }
  const linked = cards.find((card) => isEnrolledCard(card) && card.paymentMode?.code === modeCode);
  return { modeCode, card: linked ?? cardOn(cart, cards) };
}
