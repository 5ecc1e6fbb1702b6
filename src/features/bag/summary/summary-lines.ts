import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO } from '@/records/cart';
import { freeLabel, shownAmount } from '@/rules/bag/amounts';
import {
  getGiftCardPaidTotalAmount,
  getPrepayCardPaidAmount,
  getRecivedeCouponPrice,
  getRecivedeVoucherPrice,
  getRecivedPointRedemptionPrice,
  getRecivedPromotionItem,
} from '@/rules/bag/deductions';
import { formatMoney, priceText } from '@/rules/product/currency';
import { MemberSession } from '@/session/member-session';
import type { SummaryLine } from './SummaryRow';

const deduction = (key: string, amount: string | false | undefined): SummaryLine[] =>
  amount ? [{ label: I18n.translate(key), amount: `-${amount}` }] : [];

/** What the lines cost before any offer. */
export function priceOfItems({ entries = [], totalPrice }: CartWsDTO): string {
  const sum = entries.reduce((all, entry) => all + ((entry.totalBasePrice ?? entry.totalPrice)?.value ?? 0), 0);
  return formatMoney(Math.round(sum * 100) / 100, totalPrice?.formattedValue);
}

/** Without the staff discount, which is not part of the promotions' sum and has its own row. */
export function promotionLines(cart: CartWsDTO): SummaryLine[] {
  const staff = AppConfigHelper.validAppliedStaffDiscountPromo(cart);
  return getRecivedPromotionItem(cart)
    .filter((promotion) => promotion !== staff)
    .map(({ message = '', amount }) => ({ label: message, amount: amount ? `-${shownAmount(amount)}` : '' }));
}

/** Points, coupons and vouchers, also without an amount; where the wallet has cards, those that were used too. */
export function redemptionLines(cart: CartWsDTO, isOrder: boolean): SummaryLine[] {
  const { hasWalletCards } = marketFacts();
  const { MYACCOUNT, EWALLET } = BuConfigFlags._getBuConfigList();
  const hasGiftCards = hasWalletCards && MYACCOUNT?.SHOW_WALLET === true && Boolean(EWALLET?.SHOW_PREPAY_AND_EGIFT);
  return [
    ...deduction('mybag_label_OrvpassPointsRedemption', getRecivedPointRedemptionPrice(cart, isOrder)),
    ...deduction('mybag_label_eCoupon', getRecivedeCouponPrice(cart)),
    ...deduction('mybag_label_eVoucher', getRecivedeVoucherPrice(cart)),
    ...deduction('cart_information_gift', hasGiftCards && getGiftCardPaidTotalAmount(cart)),
    ...deduction('cart_information_save_card', hasWalletCards && getPrepayCardPaidAmount(cart)),
  ];
}

/** The fee of each party, if more than one delivers. */
export function deliveryLines({ consignmentDeliveries = [] }: CartWsDTO): SummaryLine[] {
  if (!consignmentDeliveries.some(({ supplier }) => supplier?.name)) return [];
  return consignmentDeliveries.map(({ supplier, deliveryCharge }) => ({
    label: supplier?.name || I18n.translate('mybag_summary_label_ownDelivery'),
    amount: deliveryCharge?.value ? (shownAmount(deliveryCharge) ?? '') : freeLabel(),
  }));
}

/**
 * Staff whose bank card is linked see it before it applies too, unless they have switched it off. An order keeps its
 * discount whatever has changed since.
 */
export function staffDiscount(cart: CartWsDTO, isSwitchedOn: boolean): (SummaryLine & { hint: string }) | undefined {
  const promotion = AppConfigHelper.validAppliedStaffDiscountPromo(cart);
  const isOffered = isSwitchedOn && MemberSession.isStaffDiscountUser() && MemberSession.isEnrolledHSBCBankPromotion();
  if (!promotion && !isOffered) return undefined;
  return {
    label: I18n.translate('bank_promotion_staffDiscount'),
    amount: `-${priceText(promotion?.amount) ?? 'HK$0'}`,
    hint: promotion?.message || MessageCatalogue.getMessage('TOOLTIP_STAFF_DISCOUNT_PROMO'),
  };
}

/** How often the fee of a subscription falls due. */
export function subscriptionNote({ entries = [] }: CartWsDTO): string {
  const frequency = Math.max(-1, ...entries.map((entry) => Number(entry.selectedSubscriptionOffer?.frequency ?? -1)));
  if (!(frequency > -1)) return '';
  return MessageCatalogue.getMessage('CHECKOUT_SUBSCRIPTION_DELIVERY_FEE_DESC').replace('{R1}', String(frequency));
}
