/*
 * Picks the sentence about free delivery, or none. The order of the checks matters: excluded cases
 * leave first, then come express home delivery at the checkout, a fee that is already free, and
 * last the amount still missing. The sentence is returned in parts so that the amount can be
 * styled apart.
 */
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO } from '@/records/cart';
import { freeLabel } from '@/rules/bag/amounts';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getDeliveryFreePrice, getTolvaryDeliveryFree } from '@/rules/bag/delivery-fees';

/** A sentence with a highlighted amount. */
export interface Reminder {
  before: string;
  amount?: string;
  after?: string;
}

const optionalText = (key: string) => {
  const text = I18n.translate(key);
  // A text that comes back as its own key or with a missing marker counts as absent, which keeps
  // raw keys off the screen.
  return text === key || text.includes('[missing') ? '' : text;
};

function expressReminder(cart: CartWsDTO): Reminder | undefined {
  const before = optionalText('mybag_summary_label_FD_spendMore');
  const after = optionalText('mybag_summary_label_FD_toEnjoyFreeDelivery');
  const amount = marketFacts().expressFreeFrom ?? getDeliveryFreePrice(cart);
  return before || after ? { before, amount, after } : undefined;
}

/** The amount missing for free delivery, in the words of the bag or of the checkout. */
export function deliveryReminder(
  cart: CartWsDTO,
  { ifFromCheckout, ifFromOrder }: { ifFromCheckout?: boolean; ifFromOrder?: boolean },
): Reminder | undefined {
  const kind = getCurrentDeliveryMode(cart);
  if (BuConfigFlags.shouldShowDeliveryFeeHurdleReminder() === false || kind.includes('XBORDER')) return undefined;
  // At the checkout only the supplier flag decides. The market's omission and ifFromOrder apply to
  // the bag alone, so a market can hide the reminder there and still show it at the checkout.
  if (ifFromCheckout ? BuConfigFlags.isSeparateSupplier() : marketFacts().summaryOmitsFreeDelivery || ifFromOrder) {
    return undefined;
  }
  if (ifFromCheckout && kind === 'HD' && isExpressDeliveryMethod(cart.deliveryMode)) return expressReminder(cart);

  // Must come before the missing amount is read, since a cart can be free and still carry one.
  if (getDeliveryFreePrice(cart) === freeLabel()) {
    return { before: I18n.translate('mybag_label_enjoyFreeDeliveryForThisOrder') };
  }
  const total = cart.totalConsignmentAwayFreeDeliveryAmount;
  // Only an absent value falls back to the calculation; a 0 is kept and ends in no reminder.
  const remaining = total?.value === undefined ? getTolvaryDeliveryFree(cart) : total;
  // A fee that is never waived.
  if (!remaining?.value) return undefined;
  const toLocker = `mybag_label_sfLocker_toEnjoyFreeDelivery${ifFromCheckout ? '_footer' : ''}`;
  return {
    before: I18n.translate('mybag_label_spendMore'),
    amount: remaining.formattedValue ?? '',
    after: I18n.translate(kind === 'SF_LOCKER' ? toLocker : 'mybag_label_toEnjoyFreeDelivery'),
  };
}
