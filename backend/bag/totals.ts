import { bankOffersOf } from '../shop/bank-offers';
import { type Coupon, findCoupon, isForProduct } from '../shop/coupons';
import { deliveryOptions } from '../shop/delivery';
import type { Market } from '../shop/markets';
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
   * The codes and vouchers that take something off. The others stay on the bag without effect, and are not used up: it
   * no longer meets their conditions, or the vouchers before them pay for all of it.
   */
  countedCodes: string[];
  countedVouchers: Voucher[];
  delivery: number;
  /** The parts of `delivery`. */
  charges: DeliveryCharge[];
  bankOffer: number;
  /** What the order is worth. */
  total: number;
  /** The amount paid with the wallet's cards: never more than the rest, even when the bag has become smaller. */
  cardPayments: CardPayment[];
  /** The money that points pay of the rest. */
  points: number;
  toPay: number;
}

const round = (market: Market, amount: number) => Math.round(amount * 10 ** market.decimals) / 10 ** market.decimals;
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

const roundFigures = [1, 1.2, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10];

/**
 * A threshold, fee or reward of the tables in the market's money, as the round amount that a shop there would choose:
 * S$50, ₱3,000.
 */
export function inMarket(market: Market, hkd: number): number {
  const exact = hkd * market.rate;
  if (market.rate === 1 || exact < 1) return Math.round(exact);
  const power = 10 ** Math.floor(Math.log10(exact));
  const distance = (figure: number) => Math.abs(figure * power - exact);
  const nearest = roundFigures.reduce((best, figure) => (distance(figure) < distance(best) ? figure : best));
  return round(market, nearest * power);
}

function lineTotals(line: Line, { ownerGroup, discountGroup, flashSale = 'day' }: Cart, market: Market): LineTotals {
  const unit = cardPrice(line.variant, market, flashSale, ownerGroup);
  const base = unit * line.quantity;
  const offer = discountGroup ?? line.variant.product.offer;
  let discount = 0;
  if (offer === 'SC') discount = base * 0.2;
  if (offer === 'buy2save20' && line.quantity >= 2) discount = base * 0.2;
  if (offer === 'buy3pay2') discount = Math.floor(line.quantity / 3) * unit;
  const rounded = round(market, discount);
  return {
    line,
    regular: pricesOf(line.variant, market).regular,
    unit,
    base: round(market, base),
    discount: rounded,
    offer,
    total: round(market, base - rounded),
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

function paidByCards(cart: Cart, total: number, market: Market): CardPayment[] {
  let left = total;
  return cart.cardPayments.flatMap(({ card, amount: promised }) => {
    const amount = Math.min(promised, left);
    left = round(market, left - amount);
    return amount > 0 ? [{ card, amount }] : [];
  });
}

/** The vouchers that pay for the goods, one after another. The last may be worth more than is left to pay. */
function neededVouchers({ vouchers }: Cart, goods: number, reaches: (from?: number) => boolean): Voucher[] {
  let left = goods;
  return vouchers.filter(({ promotion, value }) => {
    const isNeeded = left > 0 && reaches(promotion.from);
    if (isNeeded) left -= value;
    return isNeeded;
  });
}

/** The bank offers on a bag, except those whose minimum it no longer reaches. */
export function appliedOffers(cart: Cart, market: Market) {
  const subTotal = sum(cart.lines.map((line) => lineTotals(line, cart, market).total));
  return bankOffersOf(market).filter(
    ({ uid, from }) => cart.bankOffers?.includes(uid) && round(market, subTotal) >= inMarket(market, from),
  );
}

/** Banks apply their offers to the amount after codes and vouchers, or pay the delivery. */
function takenOffByBanks(cart: Cart, market: Market, goods: number, delivery: number): number {
  const offers = appliedOffers(cart, market);
  const off = offers.map(({ off }) => (off === 'delivery' ? 0 : off < 1 ? goods * off : inMarket(market, off)));
  return round(market, Math.min(goods, sum(off)) + (offers.some(({ off }) => off === 'delivery') ? delivery : 0));
}

/** What a bag costs. */
export function totalsOf(cart: Cart, market: Market): Totals {
  const lines = cart.lines.map((line) => lineTotals(line, cart, market));
  const subTotal = round(market, sum(lines.map(({ total }) => total)));
  const reaches = (from = 0) => lines.length > 0 && subTotal >= inMarket(market, from);
  const codes = cart.coupons
    .flatMap((code) => findCoupon(code) ?? [])
    .filter((code) => reaches(code.from) && lines.some(({ line }) => isForProduct(code, line.variant.product)));
  const coupon = round(market, Math.min(subTotal, sum(codes.map((code) => takenOffBy(code, lines, market)))));
  const countedVouchers = neededVouchers(cart, round(market, subTotal - coupon), reaches);
  const voucher = round(market, Math.min(subTotal - coupon, sum(countedVouchers.map(({ value }) => value))));

  const hasFreeDeliveryCode = codes.some(({ freeDelivery }) => freeDelivery);
  const charges = deliveryCharges(lines, market, chosenDelivery(cart, market), hasFreeDeliveryCode);
  const delivery = round(market, sum(charges.map(({ fee }) => fee)));
  const bankOffer = takenOffByBanks(cart, market, subTotal - coupon - voucher, delivery);
  const total = round(market, subTotal - coupon - voucher - bankOffer + delivery + (cart.notes.purchase?.amount ?? 0));
  const cardPayments = paidByCards(cart, total, market);
  const afterCards = round(market, total - sum(cardPayments.map(({ amount }) => amount)));
  // Rewards only cost points.
  const points = cart.usage === 'REDEMPTION' ? afterCards : Math.min(cart.pointsMoney ?? 0, afterCards);
  return {
    lines,
    subTotal,
    offers: round(market, sum(lines.map(({ discount }) => discount))),
    coupon,
    voucher,
    countedCodes: codes.map(({ code }) => code),
    countedVouchers,
    delivery,
    charges,
    bankOffer,
    total,
    cardPayments,
    points,
    toPay: round(market, afterCards - points),
  };
}
