import type { PaymentChoice } from '@/features/payment';
import type { CartWsDTO } from '@/records/cart';
import { getPartnershipProgramName, isEnrolledCard } from '@/rules/bag/bank-promotions';
import type { PaymentLists } from './payment-on-cart';

export interface CardFacts extends PaymentLists {
  cart: CartWsDTO;
  hasCardProgramme: boolean;
  /** The codes of the card payment modes. */
  cardModeCodes: string[];
  isStaff: boolean;
  /** Staff want their discount, which only the card linked to the partner bank's programme earns. */
  linkCardToggle: boolean;
  /** The payment mode that was chosen on the page. */
  chosenMode?: string;
  /** Hong Kong: the page may choose automatically. */
  isAllowed: boolean;
  /** Hong Kong: the default card is not wanted. */
  skipsDefault?: boolean;
}

function withProgramme(facts: CardFacts): PaymentChoice | undefined {
  const { cart, cards, isStaff, linkCardToggle, chosenMode = '', isAllowed } = facts;
  const cardModes = facts.modes.filter(({ code = '' }) => facts.cardModeCodes.includes(code));
  // A card that the cart has from elsewhere may not earn the discount.
  const hasChosenCard = facts.cardModeCodes.includes(chosenMode) && cart.paymentMode?.code === chosenMode;
  const needsLinkedCard = isStaff && linkCardToggle && !hasChosenCard;
  const mayTakeDefault = !facts.skipsDefault && !cart.appliedBankDayPromotions?.length;

  for (const card of cards) {
    const mode = cardModes.find(({ code }) => code === card.paymentMode?.code);
    if (!mode || card.dimmed) continue;
    const choice = { selectedPaymentMode: mode, selectedSavedCard: card };
    if (getPartnershipProgramName(cart) && isEnrolledCard(card) && !isStaff) return choice;
    if (isAllowed && !needsLinkedCard) {
      const isUsual = isStaff ? !linkCardToggle && !isEnrolledCard(card) : card.defaultPayment;
      if (isUsual && mayTakeDefault) return choice;
    } else if (isEnrolledCard(card)) return { ...choice, enrolledCard: true };
  }
  // Staff without a linked card will enter one, whose number is not checked yet.
  const [mode] = cardModes;
  if (!mode || !isAllowed || !needsLinkedCard) return undefined;
  return { selectedPaymentMode: mode, enrolledCard: true, binCodeCheck: false };
}

/** The saved card that the page chooses automatically, if any. */
export function automaticCard(facts: CardFacts): PaymentChoice | undefined {
  // The delivery excludes the dimmed ones.
  const modes = facts.modes.filter(({ dimmed }) => !dimmed);
  if (facts.hasCardProgramme) return withProgramme({ ...facts, modes });
  const card = facts.cards.find(({ defaultPayment, dimmed }) => defaultPayment && !dimmed);
  const mode = card && modes.find(({ code }) => code === card.paymentMode?.code);
  return mode && { selectedPaymentMode: mode, selectedSavedCard: card };
}
