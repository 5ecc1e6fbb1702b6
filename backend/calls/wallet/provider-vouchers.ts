import type { VoucherBarcode } from '@/records/wallet';
import { hasNumber, ownerOfEmail, ownerOfMobile } from '../../accounts/credentials';
import { findCart } from '../../bag/find-cart';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { holdingsOf, serialNumber, statusOf, type Voucher } from '../../state/holdings';
import {
  applyVoucher,
  cartWith,
  findVoucher,
  listVouchers,
  reachesMinimum,
  removeFromCarts,
  removeVoucher,
  voucherList,
} from '../rewards/vouchers';
import { issueTillCode } from './pay-codes';

const inWallet = ({ promotion }: Voucher) => promotion.source === 'E_WALLET';
const isCoupon = (one: Voucher) => inWallet(one) && one.promotion.type === 'COUPON';
const isVoucher = (one: Voucher) => inWallet(one) && one.promotion.type === 'VOUCHER';

/** Those that are valid and on no cart. */
const free = (call: Call) =>
  holdingsOf(call).vouchers.filter((one) => statusOf(one, call.shop.now()) === 'READY' && !cartWith(call, one));

/** The request contains no coupon: all valid ones are put on the cart. */
function applyCoupons(call: Call) {
  const cart = findCart(call);
  for (const coupon of free(call).filter((one) => isCoupon(one) && reachesMinimum(call, cart, one))) {
    removeFromCarts(call, coupon);
    cart.vouchers.push(coupon);
  }
  return voucherList(call, cart.vouchers.filter(isCoupon));
}

function mergedCode(call: Call): VoucherBarcode {
  const wanted: { code?: string; qty?: number }[] = call.body.voucherGenerateBarcodeList;
  if (!Array.isArray(wanted) || wanted.length === 0) throw new Refusal('E120001', 'No voucher was chosen');
  const vouchers: Voucher[] = [];
  for (const { code, qty = 0 } of wanted) {
    const alike = free(call).filter((one) => isVoucher(one) && one.promotion.id === code && !vouchers.includes(one));
    if (!(qty >= 1 && qty <= alike.length)) throw new Refusal('E120001', `The member has no ${qty} of ${code}`);
    vouchers.push(...alike.slice(0, qty));
  }
  const { code, expires } = issueTillCode(call, { vouchers });
  return {
    code,
    expireDate: new Date(expires).toISOString().replace('Z', '+0000'),
    mergeAmt: call.price(vouchers.reduce((sum, { value }) => sum + value, 0)),
  };
}

function transfer(
  call: Call,
  ticketNo: string | undefined,
  { phoneNo, email, inMemberId }: Record<string, string | undefined>,
) {
  const voucher = findVoucher(call, ticketNo);
  const byNumber = () => call.shop.members.find((member) => hasNumber(member, inMemberId));
  const recipient = ownerOfMobile(call, phoneNo) ?? ownerOfEmail(call, email) ?? byNumber();
  // Only card holders have a wallet for it.
  if (!recipient?.number) throw new Refusal('E180020', 'There is no such member');
  if (recipient === signedIn(call)) throw new Refusal('E180021', 'The recipient is the giver');
  if (!voucher.promotion.transferable) throw new Refusal('E180022', 'This cannot be transferred');
  if (cartWith(call, voucher)) throw new Refusal('E120006', 'The voucher lies on a cart');
  removeFromCarts(call, voucher);

  // The recipient gets it under a new number, so that codes which the giver has seen become invalid.
  const giver = holdingsOf(call);
  giver.vouchers = giver.vouchers.filter((one) => one !== voucher);
  holdingsOf(call, recipient).vouchers.push({ ...voucher, code: serialNumber() });
  const text = `${signedIn(call).firstName} sent you a voucher. You’ll find it in your wallet.`;
  call.shop.outbox.send(
    recipient.hasNoEmail
      ? { channel: 'SMS', to: recipient.mobile, text }
      : { channel: 'EMAIL', to: recipient.email, text },
  );
  voucher.used = { at: call.shop.now().getTime() };
  return { ticketNo, success: true };
}

/** The coupons and vouchers of the outside provider. */
export const providerVoucherCalls = {
  getEdenredCouponsOfAUser: (call) => listVouchers(call, isCoupon),
  getListOfEdenredVoucherOfAUser: (call) => listVouchers(call, isVoucher),
  getListOfBothCouponAndVoucherOfAUser: (call) => listVouchers(call, inWallet),

  appliesEdenredCoupons: applyCoupons,
  getEdenredCouponsFromCart: (call) => voucherList(call, findCart(call).vouchers.filter(isCoupon)),
  removeAppliedEdenredCouponFromCart: (call) => removeVoucher(call, call.query.couponId, call.query.sourceType),
  appliesEdenredVoucherBaseOnId: (call) => applyVoucher(call, findVoucher(call, call.body.voucherId), call.body.type),
  getAppliedEdenredVoucherFromCart: (call) => voucherList(call, findCart(call).vouchers.filter(isVoucher)),
  removeAppliedEdenredVoucherFromCart: (call) => removeVoucher(call, call.body.voucherId, call.body.sourceType),

  getEdenredVoucherBarcodeOfAUser: mergedCode,
  transferCouponOrVoucherToAnotherMember: (call) => transfer(call, call.query.ticketNo, call.query),
  shareCouponOrVoucherToAnotherMember: (call) =>
    transfer(call, call.body.ticketNo, { [call.body.type]: call.body.value }),
} satisfies Calls;
