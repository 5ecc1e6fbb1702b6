import type { SubscriptionOffer } from '@/records/product';
import type { Call } from '../call';
import { detailText } from './detail-texts';
import { inMarket } from './markets';

/** The number of deliveries, and the months from one to the next. Each delivery is paid for when it is due. */
const plans = {
  short: { frequency: 3, instance: 1, hasGifts: false },
  long: { frequency: 2, instance: 3, hasGifts: true },
};
export type Plan = keyof typeof plans;

export const deliveriesOf = (plan: Plan) => plans[plan].frequency;
export const daysBetweenDeliveries = (plan: Plan) => plans[plan].instance * 30;

/** What identifies a plan, without its words. */
export const rhythmOf = (plan: Plan) => ({
  frequency: plans[plan].frequency,
  subscriptionInstance: { instanceType: 'MONTHLY', instance: plans[plan].instance },
});

/** Gifts come with the last delivery. */
export function offerOf(call: Call, plan: Plan): SubscriptionOffer {
  const { frequency, subscriptionInstance } = rhythmOf(plan);
  const voucher = { type: 'VOUCHER', voucherAmount: call.price(inMarket(call.market, 50)) };
  return {
    name: detailText(call, `plan.${plan}`),
    frequency,
    subscriptionInstance: { ...subscriptionInstance, name: detailText(call, `plan.${plan}.rhythm`) },
    ...(plans[plan].hasGifts && { subscriptionGift: [voucher, { type: 'PRODUCT' }] }),
  };
}

export const offersOf = (call: Call): SubscriptionOffer[] => [offerOf(call, 'short'), offerOf(call, 'long')];

/** The plan of an offer that a request repeats. */
export const planOf = ({ frequency, subscriptionInstance }: SubscriptionOffer): Plan | undefined =>
  (Object.keys(plans) as Plan[]).find(
    (plan) => plans[plan].frequency === frequency && plans[plan].instance === subscriptionInstance?.instance,
  );
