import type { GlowscanProductEntry, GlowscanRoutineEntry } from '@/records/skin-analysis';
import type { Call } from '../call';
import { isGiftSet } from '../shop/kinds';
import { currentPrice, runningSale } from '../shop/prices';
import { type Product, products } from '../shop/products';
import { oiliness } from './analyse';
import { concerns } from './concerns';

export const skincare = products.filter(({ department, kind }) => department === 'skincare' && !isGiftSet(kind));

/** Products of a group that can be added to any bag. */
const inGroup = (group: string) =>
  skincare.filter(
    ({ kind, variants, traits }) =>
      kind.category.parent?.code === group &&
      variants[0].stock > 0 &&
      !(traits.prescription || traits.preOrder || traits.adultOnly || traits.approved || traits.subscription),
  );

function entry(call: Call, group: string, at: number): GlowscanProductEntry | undefined {
  const fitting = inGroup(group);
  const product: Product | undefined = fitting[at % fitting.length];
  return (
    product && {
      brandCode: product.brand.code,
      detail: {
        sku: product.code.replace('BP_', ''),
        name: call.text(product.name),
        brandCode: product.brand.code,
        packshotImageUrl: `${call.origin}/medias/products/${product.variants[0].code}-front.svg`,
        ecommerce: {
          price: currentPrice(product.variants[0], call.market, runningSale(call.shop)),
          currency: call.market.currency,
        },
      },
    }
  );
}

/** For the day, then for the night. The skin type determines the basic care, the first weak concern the treatments. */
export function routinesFor(call: Call, skinType: string, weakConcern?: string): GlowscanRoutineEntry[] {
  const ofType = (oiliness.get(skinType) ?? 0) + 2;
  const ofConcern = concerns.findIndex(({ code }) => code === weakConcern) + 1;
  const basics = (shift: number) => ({
    cleanse: entry(call, 'cleansers', ofType + shift),
    tone: entry(call, 'toners', ofType + shift),
    activate: entry(call, 'serums', ofConcern + shift),
    moisturize: entry(call, 'moisturisers', ofType + shift),
  });
  return [
    { type: 'DAY', ...basics(0), protect: entry(call, 'suncare', ofType) },
    { type: 'NIGHT', ...basics(3), mask: entry(call, 'masks', ofConcern) },
  ];
}

/** A serum, a cream and a mask for each concern. */
export function promotedFor(call: Call, type: string | undefined): GlowscanProductEntry[] {
  const at = concerns.findIndex(({ promotion }) => promotion === type);
  return at < 0 ? [] : ['serums', 'moisturisers', 'masks'].flatMap((group) => entry(call, group, at) ?? []);
}
