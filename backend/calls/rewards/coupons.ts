import type { GrabCouponVoucher, VoucherRecord } from '@/records/coupon';
import { findCart } from '../../bag/find-cart';
import { totalsOf } from '../../bag/totals';
import type { Call, Calls } from '../../call';
import { banner } from '../../layouts/layout';
import { Refusal } from '../../refusal';
import { type Coupon, coupons, findCoupon, isForProduct } from '../../shop/coupons';
import { inMarket } from '../../shop/markets';
import { isoTime } from '../../shop/prices';
import type { Cart } from '../../state/carts';
import { createTicket, day, heldTicket, holdingsOf, type Ticket } from '../../state/holdings';
import { minimumSpend, money, say, ticketRecord, usable } from './tickets';

const newTicket = (call: Call, { code, grab }: Coupon) => createTicket(code, call.shop.now(), grab?.daysLeft);

function discountType({ freeDelivery, brand, category }: Coupon): string {
  if (freeDelivery) return 'FREE_DELIVERY';
  if (brand) return 'BRAND_COUPON';
  return category ? 'PRODUCT_COUPON' : 'ORDER_DISCOUNT';
}

function couponRecord(call: Call, coupon: Coupon, ticket: Ticket): VoucherRecord {
  const { off, from, brand, category, freeDelivery } = coupon;
  const name = call.text(coupon.name);
  const benefit = off < 1 ? say(call, 'shareOff', off * 100) : say(call, 'amountOff', money(call, off));
  return {
    ...ticketRecord(call, ticket),
    type: 'COUPON',
    name,
    description: minimumSpend(call, from),
    discountType: discountType(coupon),
    usageType: coupon.isOnlineOnly ? 'E_STORE' : 'O_PLUS_O',
    discountValue: freeDelivery ? name : benefit,
    valueFormatted: freeDelivery ? name : benefit,
    image: { url: brand ? `/medias/brands/${brand}.svg` : `/medias/categories/${category ?? 'personal'}.svg` },
  };
}

function grabRecord(call: Call, coupon: Coupon): GrabCouponVoucher {
  const { daysOld = 0, feature, segment } = coupon.grab ?? {};
  const held = heldTicket(call, coupon);
  const record = couponRecord(call, coupon, held ?? newTicket(call, coupon));
  const look = coupon.brand ? `brand-${coupon.brand}` : `category-${coupon.category ?? 'skincare'}`;
  return {
    ...record,
    grabbed: held !== undefined,
    longDescription: record.description,
    couponCreationDate: isoTime(call.shop.now().getTime() - daysOld * day),
    segmentType: segment,
    feature,
    featureImage: feature ? { url: banner(call, `${look}-tile`, coupon.name) } : undefined,
  };
}

/** Those for a segment are for card holders. Guests can view the others. */
const isOffered = ({ member }: Call, { grab }: Coupon) => grab !== undefined && (!grab.segment || !!member?.number);

function listGrabCoupons(call: Call) {
  const { sortBy, filterBy } = call.query;
  const onlySegment = filterBy?.toLowerCase() === 'segment';
  const listed = coupons.filter((coupon) => isOffered(call, coupon) && (!onlySegment || coupon.grab?.segment));
  if (sortBy?.toLowerCase() === 'latest') listed.sort((a, b) => (a.grab?.daysOld ?? 0) - (b.grab?.daysOld ?? 0));
  return { vouchers: listed.map((coupon) => grabRecord(call, coupon)) };
}

function knownCoupon(code: string | undefined): Coupon {
  const coupon = findCoupon(code);
  if (!coupon) throw new Refusal('E120001', 'This code is not valid');
  return coupon;
}

/** A campaign's coupon, for a member who does not hold it yet. */
function offeredCoupon(code: string | undefined): Coupon {
  const coupon = knownCoupon(code);
  if (coupon.expired) throw new Refusal('E120003', 'This code has expired');
  return coupon;
}

function takeCoupon(call: Call) {
  const held = holdingsOf(call).coupons;
  const coupon = offeredCoupon(call.path.couponId);
  if (coupon.grab && !isOffered(call, coupon)) throw new Refusal('E120001', 'This coupon is for other members');
  if (heldTicket(call, coupon)) throw new Refusal('E120004', 'The member holds this coupon already');
  held.push(newTicket(call, coupon));
  return { voucherCode: coupon.code };
}

function applyCoupon(call: Call, code: string | undefined) {
  const cart = findCart(call);
  const coupon = knownCoupon(code);
  const held = heldTicket(call, coupon);
  if (held) usable(call, held);
  else if (offeredCoupon(code).mustBeHeld) throw new Refusal('E120007', 'The member does not hold this coupon');
  if (totalsOf(cart, call.market).subTotal < inMarket(call.market, coupon.from ?? 0)) {
    throw new Refusal('E120002', 'The bag does not reach the amount of this code');
  }
  if ((coupon.brand || coupon.category) && !cart.lines.some(({ variant }) => isForProduct(coupon, variant.product))) {
    throw new Refusal('E120008', 'The bag holds no product for this coupon');
  }
  // One whose conditions are no longer met is not shown, and must not come back beside this one.
  const coupons = [...new Set([...totalsOf(cart, call.market).countedCodes, coupon.code])];
  // An empty bag keeps the code for the products to come.
  if (cart.lines.length > 0 && !totalsOf({ ...cart, coupons }, call.market).countedCodes.includes(coupon.code)) {
    throw new Refusal('E120011', 'The code takes nothing off');
  }
  cart.coupons = coupons;
  return {};
}

function removeCoupon(call: Call) {
  const cart = findCart(call);
  cart.coupons = cart.coupons.filter((code) => code !== call.path.couponId?.toUpperCase());
  return {};
}

const recordsOf = (call: Call, tickets: Ticket[]) => ({
  vouchers: tickets.flatMap((ticket) => {
    const coupon = findCoupon(ticket.code);
    return coupon ? [couponRecord(call, coupon, ticket)] : [];
  }),
});

const ticketsOn = (call: Call, cart: Cart) => cart.coupons.map((code) => createTicket(code, call.shop.now()));

/** Coupons with a common code for everybody. */
export const couponCalls = {
  usersUserIdCouponsAPI: (call) => recordsOf(call, holdingsOf(call).coupons),
  getGrabCoupons: listGrabCoupons,
  postGrabCoupons: takeCoupon,
  directECouponIdAPI: takeCoupon,

  getCartsCartIdCouponsAPI: (call) => recordsOf(call, ticketsOn(call, findCart(call, 'current'))),
  applyCouponCodeAPI: (call) => applyCoupon(call, call.path.couponId),
  postCartsCartIdCouponsAPI: (call) => applyCoupon(call, call.body.couponId),
  removeCouponCodeAPI: removeCoupon,
  cartsCartIdCouponsCouponIdAPI: removeCoupon,
} satisfies Calls;
