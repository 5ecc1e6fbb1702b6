import { isDeepStrictEqual } from 'node:util';
import type { SubscriptionOffer } from '@/records/product';
import type { Call } from '../call';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import { subscriptionOffers } from '../shop/product-details';
import { subscriptionOf } from '../shop/product-record';
import type { Variant } from '../shop/products';

/** The shop's own record of the requested plan. Gifts in the request are ignored. */
export function chosenOffer(call: Call, variant: Variant): SubscriptionOffer | undefined {
  const wanted: SubscriptionOffer | undefined = call.body.subscriptionOffer;
  const subscription = subscriptionOf(call, variant);
  if (!wanted) {
    if (subscription === 'only') throw new Refusal('E110050', 'The product is sold by subscription only');
    return undefined;
  }
  signedIn(call);
  const rhythm = ({ frequency, subscriptionInstance: plan }: SubscriptionOffer) => [frequency, plan?.instance];
  const offer = subscription && subscriptionOffers(call).find((one) => isDeepStrictEqual(rhythm(one), rhythm(wanted)));
  if (!offer) throw new Refusal('E110050', 'The product has no such subscription');
  return offer;
}
