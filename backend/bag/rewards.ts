import type { AppliedVoucherDetail, CartWsDTO } from '@/records/cart';
import type { Call } from '../call';
import { findCoupon } from '../shop/coupons';
import { rewardText } from '../shop/reward-texts';
import type { CardPayment } from '../state/carts';
import { heldTicket } from '../state/holdings';
import type { Totals } from './totals';

/** Only what takes something off: the others would look used. */
function appliedDetails(call: Call, totals: Totals): AppliedVoucherDetail[] {
  const codes = totals.countedCodes
    .flatMap((code) => findCoupon(code) ?? [])
    .map(({ code, name, isReferral }) => ({
      type: heldTicket(call, { code }) ? 'COUPON' : 'VOUCHER',
      voucherType: isReferral ? 'REFERRAL' : 'PROMOTION',
      voucherCode: code,
      code,
      description: call.text(name),
    }));
  const vouchers = totals.countedVouchers.map(({ code, promotion }) => ({
    type: promotion.type,
    voucherType: promotion.type,
    voucherSourceType: promotion.source,
    voucherCode: code,
    code,
    description: call.text(rewardText(promotion.text)),
  }));
  return [...codes, ...vouchers];
}

/** Hong Kong and Taiwan have a list of their own. The others fill one of two. */
function appliedLists({ market }: Call, applied: AppliedVoucherDetail[]): Partial<CartWsDTO> {
  if (['tvyhk', 'tvytw'].includes(market.id)) return { appliedVoucherDetails: applied };
  if (['tvymy', 'tvysg', 'tvyph'].includes(market.id)) return { appliedVouchers: applied };
  return { appliedVouchers: [], appliedOvraVouhcers: applied };
}

/** Coupons, vouchers and the wallet's cards in a cart's record. */
export function rewardFields(call: Call, totals: Totals): Partial<CartWsDTO> {
  const { price } = call;
  const paid = (payments: CardPayment[]) => price(payments.reduce((sum, { amount }) => sum + amount, 0));
  const prepaid = totals.cardPayments.filter(({ card }) => card.kind === 'prepaid');
  const gifts = totals.cardPayments.filter(({ card }) => card.kind === 'gift');
  const payments = gifts.map(({ card, amount }) => ({ cardId: card.id, amount: price(amount) }));
  return {
    ...appliedLists(call, appliedDetails(call, totals)),
    ovraCouponAmount: price(totals.coupon),
    ovraVoucherAmount: price(totals.voucher),
    prepayCardPaidAmount: prepaid.length > 0 ? paid(prepaid) : undefined,
    giftCardPaidAmount: gifts.length > 0 ? { payments, total: paid(gifts) } : undefined,
  };
}
