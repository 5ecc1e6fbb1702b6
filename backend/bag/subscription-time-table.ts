import type { SubscriptionDelivery } from '@/records/cart';
import type { SubscriptionOffer } from '@/records/product';
import type { Call } from '../call';
import type { Cart } from '../state/carts';

const day = 86_400_000;
const count = 6;

/** The deliveries of a cart with a subscription, each for the cart's current price. Gifts come with the last. */
export function subscriptionTimeTable(call: Call, cart: Cart, amount: number): SubscriptionDelivery[] | undefined {
  const line = cart.lines.find(({ subscriptionOffer }) => subscriptionOffer);
  const offer: SubscriptionOffer | undefined = line?.subscriptionOffer;
  if (!line || !offer) return undefined;
  const months = offer.subscriptionInstance?.instance ?? 1;
  return Array.from({ length: count }, (_, at) => {
    const date = new Date(call.shop.now().getTime() + at * months * 30 * day).toISOString().slice(0, 10);
    const gives = (kind: string) => at === count - 1 && offer.subscriptionGift?.some(({ type }) => type === kind);
    return {
      date: date.split('-').reverse().join('/'),
      quantity: line.quantity,
      hasFreeGift: Boolean(gives('PRODUCT')),
      hasVoucher: Boolean(gives('VOUCHER')),
      phase: at + 1,
      amount: call.price(amount),
    };
  });
}
