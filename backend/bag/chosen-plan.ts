import type { SubscriptionOffer } from '@/records/product';
import type { Call } from '../call';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import { subscriptionOf } from '../shop/product-record';
import type { Variant } from '../shop/products';
import { type Plan, planOf } from '../shop/subscription-plans';

/** The plan that a request asks for; none for a one-time purchase. */
export function chosenPlan(call: Call, variant: Variant): Plan | undefined {
  const wanted: SubscriptionOffer | undefined = call.body.subscriptionOffer;
  const subscription = subscriptionOf(call, variant);
  if (!wanted) {
    if (subscription === 'only') throw new Refusal('E110050', 'The product is sold by subscription only');
    return undefined;
  }
  signedIn(call);
  const plan = subscription && planOf(wanted);
  if (!plan) throw new Refusal('E110050', 'The product has no such subscription');
  return plan;
}
