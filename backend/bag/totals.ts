import { findCoupon } from '../shop/coupons';
import { deliveryOptions } from '../shop/delivery';
import type { Market } from '../shop/markets';
import { currentPrice, pricesOf } from '../shop/prices';
import type { Cart, Line } from '../state/carts';

export interface LineTotals {
  line: Line;
  /** Of one unit: on the shelf, and what it costs now. */
  regular: number;
  unit: number;
  base: number;
  /** Taken off by the line's offer. */
  discount: number;
  total: number;
}

export interface Totals {
  lines: LineTotals[];
  /** After the lines' offers, before codes and delivery. */
  subTotal: number;
  offers: number;
  coupon: number;
  delivery: number;
  /** Still to spend for free delivery. */
  awayFromFree: number;
  toPay: number;
}

const round = (market: Market, amount: number) => Math.round(amount * 10 ** market.decimals) / 10 ** market.decimals;
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** A threshold or fee of the tables in the market's money, as a round amount. */
export const inMarket = (market: Market, hkd: number) => Math.round((hkd * market.rate) / market.step) * market.step;

function lineTotals(line: Line, market: Market): LineTotals {
  const unit = currentPrice(line.variant, market);
  const base = unit * line.quantity;
  const { offer } = line.variant.product;
  let discount = 0;
  if (offer === 'buy2save20' && line.quantity >= 2) discount = base * 0.2;
  if (offer === 'buy3pay2') discount = Math.floor(line.quantity / 3) * unit;
  const rounded = round(market, discount);
  return {
    line,
    regular: pricesOf(line.variant, market).regular,
    unit,
    base: round(market, base),
    discount: rounded,
    total: round(market, base - rounded),
  };
}

export function chosenDelivery(cart: Cart, market: Market) {
  const options = deliveryOptions(market).filter(({ code }) => code === cart.deliveryMode);
  return options.find(({ zone }) => zone === cart.zone) ?? options[0];
}

/** What a bag costs. */
export function totalsOf(cart: Cart, market: Market): Totals {
  const lines = cart.lines.map((line) => lineTotals(line, market));
  const subTotal = round(market, sum(lines.map(({ total }) => total)));
  const codes = cart.coupons.map(findCoupon).filter((coupon) => coupon !== undefined);
  const off = codes.map((code) => (code.off < 1 ? subTotal * code.off : inMarket(market, code.off)));
  const coupon = round(market, Math.min(subTotal, sum(off)));

  const option = chosenDelivery(cart, market);
  const threshold = inMarket(market, market.freeDelivery);
  const reached = subTotal >= threshold || codes.some(({ freeDelivery }) => freeDelivery);
  const isFree = !option || lines.length === 0 || (option.freeAbove && reached);
  const delivery = isFree ? 0 : inMarket(market, option.fee);
  return {
    lines,
    subTotal,
    offers: round(market, sum(lines.map(({ discount }) => discount))),
    coupon,
    delivery,
    awayFromFree: reached ? 0 : round(market, threshold - subTotal),
    toPay: round(market, subTotal - coupon + delivery),
  };
}
