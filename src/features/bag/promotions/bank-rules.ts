import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import type { SavedPaymentCard } from '@/records/payment';

/** The partner bank's card programme in Hong Kong. */
const PROGRAMME = 'QX_HSBVP';
const FREE_DELIVERY = { accountId: '1399', uid: 'hsbcFreeDelivery' };

export const isOfProgramme = ({ subClubProgramName }: BankDayPromotion): boolean => subClubProgramName === PROGRAMME;

export const asksForEnrolment = ({ uid, needEnrollment }: BankDayPromotion): boolean =>
  uid === 'hsbc' && needEnrollment === true;

export const needsOtherPaymentMode = (
  { supportedPaymentModesCode: modes }: BankDayPromotion,
  cart: CartWsDTO,
): boolean => Boolean(modes?.length) && !modes?.includes(cart.paymentMode?.code ?? '');

/** Free delivery is not an offer for a cart whose delivery is free already. */
export function isWorthOffering(promotion: BankDayPromotion, cart: CartWsDTO, selected: string[]): boolean {
  if (promotion.accountId !== FREE_DELIVERY.accountId) return true;
  const waived = cart.waivedDeliveryCost?.value;
  const isWaived = waived !== undefined && waived === cart.originalDeliveryCost?.value;
  return !isWaived || selected.includes(FREE_DELIVERY.uid) || selected.includes(FREE_DELIVERY.accountId);
}

/** The saved card for a change of payment, and whether it must be put on the cart first. */
export interface CardChoice {
  card?: SavedPaymentCard;
  isToBeSet: boolean;
}

const choiceOf = (wanted: SavedPaymentCard | undefined, cards: SavedPaymentCard[]): CardChoice => ({
  card: wanted ?? cards[0],
  isToBeSet: wanted !== undefined,
});

const bankOf = (card: { cardNumber?: string } | undefined) => card?.cardNumber?.slice(0, 6);

/** The first card that earns the promotion and belongs to another bank than the cart's. */
export function cardForPromotion(promotion: BankDayPromotion, cards: SavedPaymentCard[], cart: CartWsDTO): CardChoice {
  const banks = (promotion.supportedBanks ?? [])
    .flatMap(({ supportedCards }) => supportedCards ?? [])
    .flatMap(({ bankIdentificationNumber }) => bankIdentificationNumber ?? [])
    .filter((bank) => bank !== bankOf(cart.paymentInfo));
  return choiceOf(
    cards.find((card) => banks.includes(bankOf(card) ?? '')),
    cards,
  );
}

const isEnrolled = ({ availableProgramsList }: SavedPaymentCard) =>
  Boolean(availableProgramsList?.some((programme) => programme.programName === PROGRAMME && programme.isEnrolled));

/**
 * Staff pay with the enrolled card for their discount and with another without it. Undefined when they have no other.
 */
export function cardForStaff(
  wantsDiscount: boolean,
  cards: SavedPaymentCard[],
  cart: CartWsDTO,
): CardChoice | undefined {
  if (wantsDiscount) {
    return choiceOf(
      cards.find((card) => isEnrolled(card) && card.paymentMode?.code === cart.paymentMode?.code),
      cards,
    );
  }
  const other = cards.find((card) => !isEnrolled(card));
  return other || cards.length === 0 ? choiceOf(other, cards) : undefined;
}
