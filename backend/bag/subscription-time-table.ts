import type { SubscriptionDelivery } from '@/records/cart';
import type { Call } from '../call';
import type { Market } from '../shop/markets';
import { dayIn } from '../shop/prices';
import { daysBetweenDeliveries, deliveriesOf, offerOf } from '../shop/subscription-plans';
import type { Cart, Line } from '../state/carts';
import { totalsOf } from './totals';

const day = 86_400_000;

/** One delivery of the subscription in a line. */
export interface PlannedDelivery {
  line: Line;
  date: Date;
  /** Its goods, and the fee unless another subscription's delivery in the same parcel has it. */
  amount: number;
  isLast: boolean;
}

function datesOf(line: Line, from: Date): Omit<PlannedDelivery, 'amount'>[] {
  const { plan } = line;
  if (!plan) return [];
  const count = deliveriesOf(plan);
  return Array.from({ length: count }, (_, at) => ({
    line,
    date: new Date(from.getTime() + at * daysBetweenDeliveries(plan) * day),
    isLast: at === count - 1,
  }));
}

/**
 * The deliveries of all subscriptions of a cart, in the order of their days. The first ones come at once, with whatever
 * else the cart holds and for its delivery fee; later ones with those of the same day.
 */
export function plannedDeliveries(cart: Cart, market: Market, from: Date): PlannedDelivery[] {
  const planned = cart.lines
    .flatMap((line) => datesOf(line, from))
    .sort((one, other) => one.date.getTime() - other.date.getTime());
  return planned.map((delivery) => {
    const { line, date } = delivery;
    const parcel = planned.filter((one) => one.date.getTime() === date.getTime());
    const isFirst = date.getTime() === from.getTime();
    // A code for free delivery is used up by then.
    const later = { ...cart, coupons: [], lines: parcel.map((one) => one.line) };
    const totals = totalsOf(isFirst ? cart : later, market);
    const supplierOf = ({ variant }: Line) => variant.product.traits.supplier;
    const charge = totals.charges.find(({ supplier }) => supplier === supplierOf(line));
    const hasFee = parcel.find((one) => supplierOf(one.line) === supplierOf(line)) === delivery;
    const goods = totals.lines.find((one) => one.line === line)?.total ?? 0;
    return { ...delivery, amount: goods + (hasFee ? (charge?.fee ?? 0) : 0) };
  });
}

/** The planned deliveries as a cart's record lists them. */
export function subscriptionTimeTable(call: Call, cart: Cart): SubscriptionDelivery[] | undefined {
  const deliveries = plannedDeliveries(cart, call.market, call.shop.now());
  if (deliveries.length === 0) return undefined;
  return deliveries.map(({ line, date, amount, isLast }, at) => {
    const gifts = line.plan && offerOf(call, line.plan).subscriptionGift;
    const gives = (kind: string) => isLast && Boolean(gifts?.some(({ type }) => type === kind));
    return {
      date: dayIn(call.market, date).split('-').reverse().join('/'),
      phase: at + 1,
      quantity: line.quantity,
      hasFreeGift: gives('PRODUCT'),
      hasVoucher: gives('VOUCHER'),
      amount: call.price(amount),
    };
  });
}
