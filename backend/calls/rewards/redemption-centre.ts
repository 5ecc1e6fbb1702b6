import type { Advertisement } from '@/records/advertisement';
import type { Call } from '../../call';
import { appLink, banner } from '../../layouts/layout';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { grouped } from '../../shop/markets';
import { type Product, products, type Variant } from '../../shop/products';
import { redemptionText } from '../../shop/redemption-texts';
import { holdingsOf } from '../../state/holdings';

const rewards = products.filter(({ traits }) => traits.points);

/** Refuses what the member cannot redeem, or not again. */
export function checkRedemption(call: Call, variant: Variant, units: number): void {
  const { points, quota = Number.POSITIVE_INFINITY } = variant.product.traits;
  if (!signedIn(call).number) throw new Refusal('E193001', 'Only card holders redeem points');
  if (!points) throw new Refusal('E193002', 'This product is not had for points');
  if (call.shop.limitOf(variant) < units) throw new Refusal('E110001', 'The reward is sold out');
  const had = holdingsOf(call).rewards.filter(({ product }) => product === variant.product).length;
  if (had + units > quota) throw new Refusal(quota === 1 ? 'E193003' : 'E193005', 'The quota is used up');
}

/** Only a few, so that not every tile of a small centre is marked as hot. */
export const mostRedeemed = () =>
  [...rewards]
    .sort((a, b) => a.rank - b.rank)
    .slice(0, 5)
    .map(({ variants }) => ({ productCode: variants[0].code }));

export const redemptionAdvertisements = (call: Call): Advertisement[] =>
  rewards.slice(3, 6).map(({ code, kind, traits }) => ({
    type: 'REDEMPTION_AD',
    title: call.text(kind.name),
    image: banner(
      call,
      `category-${kind.category.code}`,
      kind.name,
      redemptionText('forPoints', grouped(traits.points ?? 0, call.market)),
      484,
    ),
    ladingTarget: appLink(call, 'REDEMPTIONPD', code),
  }));

export const redemptionTerms = ({ text }: Call, { traits }: Product) =>
  traits.points
    ? [{ howToUse: `<p>${text(redemptionText('howToUse'))}</p>`, tnC: `<p>${text(redemptionText('terms'))}</p>` }]
    : [];
