import { type BankOffer, bankOffersOf } from '../shop/bank-offers';
import { type Coupon, findCoupon, isForProduct } from '../shop/coupons';
import { deliveryOptions } from '../shop/delivery';
import { inMarket, type Market, round } from '../shop/markets';
import { cardPrice, pricesOf } from '../shop/prices';
import type { CardPayment, Cart, Line } from '../state/carts';
import type { Voucher } from '../state/holdings';
import { type DeliveryCharge, deliveryCharges } from './delivery-charges';

export interface LineTotals {
  line: Line;
  /** The prices of one unit: the regular and the current one. */
  regular: number;
  unit: number;
  base: number;
  /** The discount of the line's offer. */
  discount: number;
  /** A key of `offers`. */
  offer?: string;
  total: number;
}

export interface Totals {
  lines: LineTotals[];
  /** After the lines' offers, before codes and delivery. */
  subTotal: number;
  offers: number;
  coupon: number;
  voucher: number;
  /**
   * The codes, vouchers and bank offers that take something off. The others stay on the bag without effect, and are not
   * used up: it no longer meets their conditions, those before them pay for all of it, or delivery is free anyway.
   */
  countedCodes: string[];
  countedVouchers: Voucher[];
  countedOffers: BankOffer[];
  delivery: number;
  /** The parts of `delivery`. */
  charges: DeliveryCharge[];
  bankOffer: number;
  staffDiscount: number;
  /** What the order is worth. */
  total: number;
  /** The amount paid with the wallet's cards: never more than the rest, even when the bag has become smaller. */
  cardPayments: CardPayment[];
  /** The money that points pay of the rest. */
  points: number;
  toPay: number;
}

const STAFF_SHARE = 0.2;

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What an offer takes off the units of a line. */
export function offerDiscount(offer: string | undefined, market: Market, unit: number, quantity: number): number {
  if (offer === 'SC' || (offer === 'buy2save20' && quantity >= 2)) return round(market, unit * quantity * 0.2);
  return offer === 'buy3pay2' ? round(market, Math.floor(quantity / 3) * unit) : 0;
}

function lineTotals(line: Line, { ownerGroup, discountGroup, flashSale = 'day' }: Cart, market: Market): LineTotals {
  const unit = cardPrice(line.variant, market, flashSale, ownerGroup);
  const base = unit * line.quantity;
  const offer = discountGroup ?? line.variant.product.offer;
  const discount = offerDiscount(offer, market, unit, line.quantity);
  return {
    line,
    regular: pricesOf(line.variant, market).regular,
    unit,
    base: round(market, base),
    discount,
    offer,
    total: round(market, base - discount),
  };
}

export function chosenDelivery(cart: Cart, market: Market) {
  const options = deliveryOptions(market).filter(({ code }) => code === cart.deliveryMode);
  return options.find(({ zone }) => zone === cart.zone) ?? options[0];
}

function takenOffBy(coupon: Coupon, lines: LineTotals[], market: Market): number {
  const worth = sum(lines.filter(({ line }) => isForProduct(coupon, line.variant.product)).map(({ total }) => total));
  return coupon.off < 1 ? worth * coupon.off : Math.min(worth, inMarket(market, coupon.off));
}

/**
 * Lets each of them pay for a part of an amount, one after another, up to what it is worth. Those for which nothing is
 * left are missing.
 */
function payInTurn<Item>(market: Market, items: Item[], amount: number, worth: (item: Item) => number) {
  let left = amount;
  return items.flatMap((item) => {
    const paid = round(market, Math.min(left, worth(item)));
    left = round(market, left - paid);
    return paid > 0 ? [{ item, paid }] : [];
  });
}

/** The bank offers whose minimum a bag reaches. */
export function reachedOffers(cart: Cart, market: Market): BankOffer[] {
  const subTotal = round(market, sum(cart.lines.map((line) => lineTotals(line, cart, market).total)));
  return bankOffersOf(market).filter(({ from }) => subTotal >= inMarket(market, from));
}

/** Those among them that the shopper has chosen. */
export const appliedOffers = (cart: Cart, market: Market): BankOffer[] =>
  reachedOffers(cart, market).filter(({ uid }) => cart.bankOffers?.includes(uid));

/** What a bag costs. */
export function totalsOf(cart: Cart, market: Market): Totals {
  const lines = cart.lines.map((line) => lineTotals(line, cart, market));
  const subTotal = round(market, sum(lines.map(({ total }) => total)));
  const reaches = (from = 0) => lines.length > 0 && subTotal >= inMarket(market, from);
  const paidBy = (parts: { paid: number }[]) => round(market, sum(parts.map(({ paid }) => paid)));

  const codes = cart.coupons
    .flatMap((code) => findCoupon(code) ?? [])
    .filter((code) => reaches(code.from) && lines.some(({ line }) => isForProduct(code, line.variant.product)));
  const paidByCodes = payInTurn(market, codes, subTotal, (code) => takenOffBy(code, lines, market));
  const coupon = paidBy(paidByCodes);
  const vouchers = cart.vouchers.filter(({ promotion }) => reaches(promotion.from));
  const paidByVouchers = payInTurn(market, vouchers, round(market, subTotal - coupon), ({ value }) => value);
  const voucher = paidBy(paidByVouchers);
  const afterCodes = round(market, subTotal - coupon - voucher);
  const staffDiscount = round(market, Math.min(afterCodes * STAFF_SHARE, cart.staffAllowance ?? 0));
  const goods = round(market, afterCodes - staffDiscount);

  const hasFreeDeliveryCode = codes.some(({ freeDelivery }) => freeDelivery);
  const charges = deliveryCharges(lines, market, chosenDelivery(cart, market), hasFreeDeliveryCode);
  const isDeliveryWaived = charges.some(({ isWaivedByCode }) => isWaivedByCode);
  const delivery = round(market, sum(charges.map(({ fee }) => fee)));

  // Banks apply their offers to the amount after all other discounts, or pay the delivery.
  const offers = appliedOffers(cart, market);
  const paidByBanks = [
    ...payInTurn(market, offers, goods, ({ off }) =>
      off === 'delivery' ? 0 : off < 1 ? goods * off : inMarket(market, off),
    ),
    ...payInTurn(market, offers, delivery, ({ off }) => (off === 'delivery' ? delivery : 0)),
  ];
  const bankOffer = paidBy(paidByBanks);

  const total = round(market, goods - bankOffer + delivery + (cart.notes.purchase?.amount ?? 0));
  const paidByCards = payInTurn(market, cart.cardPayments, total, ({ amount }) => amount);
  const afterCards = round(market, total - paidBy(paidByCards));
  // Rewards only cost points.
  const points = cart.usage === 'REDEMPTION' ? afterCards : Math.min(cart.pointsMoney ?? 0, afterCards);
  return {
    lines,
    subTotal,
    offers: round(market, sum(lines.map(({ discount }) => discount))),
    coupon,
    voucher,
    countedCodes: codes
      .filter((code) => (code.freeDelivery ? isDeliveryWaived : paidByCodes.some(({ item }) => item === code)))
      .map(({ code }) => code),
    countedVouchers: paidByVouchers.map(({ item }) => item),
    countedOffers: paidByBanks.map(({ item }) => item),
    delivery,
    charges,
    bankOffer,
    staffDiscount,
    total,
    cardPayments: paidByCards.map(({ item, paid }) => ({ card: item.card, amount: paid })),
    points,
    toPay: round(market, afterCards - points),
  };
}
