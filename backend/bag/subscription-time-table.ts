import type { SubscriptionDelivery } from '@/records/cart';
import type { Call } from '../call';
import { daysBetweenDeliveries, deliveriesOf, offerOf } from '../shop/subscription-plans';
import type { Cart, Line } from '../state/carts';
import { totalsOf } from './totals';

const day = 86_400_000;

/** What each delivery of a subscription costs: its own goods and their delivery, whatever else its bag holds. */
export function priceOfDelivery({ market }: Call, cart: Cart, line: Line): number {
  const alone = { ...cart, lines: [line], coupons: [], vouchers: [], bankOffers: [], cardPayments: [], notes: {} };
  return totalsOf(alone, market).total;
}

/** The days of a subscription's deliveries, the first one at once. */
export const deliveryDays = (line: Line, from: Date): Date[] =>
  line.plan
    ? Array.from({ length: deliveriesOf(line.plan) }, (_, at) => {
        return new Date(from.getTime() + at * daysBetweenDeliveries(line.plan ?? 'short') * day);
      })
    : [];

/** The deliveries of all subscriptions of a cart, in the order of their days. */
export function subscriptionTimeTable(call: Call, cart: Cart): SubscriptionDelivery[] | undefined {
  const deliveries = cart.lines.flatMap((line) => {
    const days = deliveryDays(line, call.shop.now());
    const gifts = line.plan && offerOf(call, line.plan).subscriptionGift;
    return days.map((date, at) => {
      const gives = (kind: string) => at === days.length - 1 && Boolean(gifts?.some(({ type }) => type === kind));
      return {
        date,
        quantity: line.quantity,
        hasFreeGift: gives('PRODUCT'),
        hasVoucher: gives('VOUCHER'),
        amount: call.price(priceOfDelivery(call, cart, line)),
      };
    });
  });
  if (deliveries.length === 0) return undefined;
  return deliveries
    .sort((one, other) => one.date.getTime() - other.date.getTime())
    .map(({ date, ...delivery }, at) => ({
      ...delivery,
      date: date.toISOString().slice(0, 10).split('-').reverse().join('/'),
      phase: at + 1,
    }));
}
