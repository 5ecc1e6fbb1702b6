import type { EdenredVoucher } from '@/records/wallet';
import { findCart } from '../../bag/find-cart';
import { totalsOf } from '../../bag/totals';
import type { Call, Calls } from '../../call';
import { notFound, Refusal } from '../../refusal';
import { inMarket } from '../../shop/markets';
import type { Cart } from '../../state/carts';
import { holdingsOf, statusOf, type Voucher } from '../../state/holdings';
import { minimumSpend, say, ticketRecord, usable } from './tickets';

function voucherRecord(call: Call, voucher: Voucher): EdenredVoucher {
  const { promotion, value, code } = voucher;
  const { signs, currency } = call.market;
  const valueFormatted = call.price(value).formattedValue;
  const record = ticketRecord(call, voucher);
  return {
    ...record,
    voucherId: code,
    promotionId: promotion.id,
    type: promotion.type,
    voucherSourceType: promotion.source,
    // The checkout names the provider's vouchers by their limitations and terms, so these are kept short.
    limitations: promotion.source === 'E_WALLET' ? undefined : record.limitations,
    name: say(call, promotion.text),
    description: minimumSpend(call, promotion.from),
    discountType: 'ORDER_DISCOUNT',
    discountValue: say(call, 'amountOff', valueFormatted),
    value,
    valueFormatted,
    currency: { symbol: signs.join('').trim(), isocode: currency },
    transferOption: promotion.transferable === true,
    excludeCategory: say(call, 'excluded'),
    joinStores: say(call, 'allStores'),
  };
}

export const voucherList = (call: Call, vouchers: Voucher[]) => ({
  vouchers: vouchers.map((voucher) => voucherRecord(call, voucher)),
});

/** The member's vouchers of a kind that match the query. The checkout requests the valid ones. */
export function listVouchers(call: Call, isWanted: (voucher: Voucher) => boolean) {
  const { voucherStatus, validationUsage } = call.query;
  const status = validationUsage === 'CHECKOUT' ? 'READY' : voucherStatus;
  const wanted = holdingsOf(call).vouchers.filter(isWanted);
  return voucherList(
    call,
    wanted.filter((voucher) => !status || statusOf(voucher, call.shop.now()) === status),
  );
}

export const findVoucher = (call: Call, code: unknown) =>
  usable(
    call,
    holdingsOf(call).vouchers.find((voucher) => voucher.code === code),
  );

/** The cart on which a voucher has an effect. */
export const cartWith = (call: Call, voucher: Voucher) =>
  call.shop.carts.find(
    (cart) => cart.vouchers.includes(voucher) && totalsOf(cart, call.market).countedVouchers.includes(voucher),
  );

/** For one that has lost its effect: its cart does not show it, so that the member cannot remove it. */
export function removeFromCarts(call: Call, voucher: Voucher): void {
  for (const cart of call.shop.carts) cart.vouchers = cart.vouchers.filter((one) => one !== voucher);
}

export const reachesMinimum = ({ market }: Call, cart: Cart, { promotion }: Voucher) =>
  cart.lines.length > 0 && totalsOf(cart, market).subTotal >= inMarket(market, promotion.from ?? 0);

/** The wallet's vouchers are looked up at their provider, so a request must say that it means one. */
function checkSource({ promotion }: Voucher, source: unknown): void {
  if ((promotion.source === 'E_WALLET') !== (source === 'E_WALLET')) {
    throw new Refusal('E120001', `This voucher is of the type ${promotion.source}`);
  }
}

export function applyVoucher(call: Call, voucher: Voucher, source: unknown) {
  const cart = findCart(call);
  checkSource(voucher, source);
  const holder = cartWith(call, voucher);
  if (holder && holder !== cart) throw new Refusal('E120006', 'The voucher lies on another cart');
  if (holder) return {};
  if (!reachesMinimum(call, cart, voucher)) throw new Refusal('E120002', 'The bag does not reach the amount');
  removeFromCarts(call, voucher);
  const vouchers = [...cart.vouchers, voucher];
  if (!totalsOf({ ...cart, vouchers }, call.market).countedVouchers.includes(voucher)) {
    throw new Refusal('E120010', 'The other vouchers pay for all goods');
  }
  cart.vouchers = vouchers;
  return {};
}

export function removeVoucher(call: Call, code: unknown, source: unknown) {
  const cart = findCart(call);
  // Typed codes and grabbed coupons are removed by the same calls.
  const coupon = String(code).toUpperCase();
  if (!source && cart.coupons.includes(coupon)) {
    cart.coupons = cart.coupons.filter((one) => one !== coupon);
    return {};
  }
  const voucher = cart.vouchers.find((one) => one.code === code);
  if (!voucher) throw notFound('Voucher');
  checkSource(voucher, source);
  cart.vouchers = cart.vouchers.filter((one) => one !== voucher);
  return {};
}

const isVoucher = ({ promotion }: Voucher) => promotion.type === 'VOUCHER';

/** E-vouchers: the shop's own and, at the checkout, those of the wallet. */
export const voucherCalls = {
  // The checkout of the other markets sends no source, and so could not use one of the wallet's.
  usersUserIdOvravouchersAPI: (call) =>
    listVouchers(
      call,
      (voucher) =>
        isVoucher(voucher) && (voucher.promotion.source === 'OVRA' || ['tvyhk', 'tvytw'].includes(call.market.id)),
    ),
  getOvravouchersAPI: (call) => voucherList(call, findCart(call).vouchers.filter(isVoucher)),
  postOvravouchersVoucherIdAPI(call) {
    const { voucherId, type, amount } = call.query;
    const voucher = findVoucher(call, voucherId);
    if (amount && Number(amount) !== voucher.value) throw new Refusal('E180014', 'A voucher is used whole');
    return applyVoucher(call, voucher, type);
  },
  deleteOvravouchersVoucherIdAPI(call) {
    const { type, cartId } = call.query;
    if (type === 'E_WALLET' && cartId) throw new Refusal('E120001', 'The voucher provider knows no "current" cart');
    return removeVoucher(call, call.path.voucherId, type);
  },
} satisfies Calls;
