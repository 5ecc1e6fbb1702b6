import type { Classification, ProductWsDTO } from '@/records/product';
import { inMarket } from '../bag/totals';
import type { Call } from '../call';
import { lookup } from '../lookup';
import { detailText } from './detail-texts';
import { isTool } from './kinds';
import { packText } from './pack-texts';
import { type Product, suppliers, type Variant } from './products';
import { offersOf } from './subscription-plans';

export const SUBSCRIPTION_OFFERS = 'SubscriptionOffersComponent';

const classification = (code: string, values: Record<string, string | boolean | undefined>): Classification => ({
  code,
  features: Object.entries(values).flatMap(([name, value]) =>
    value === undefined
      ? []
      : { name, code: `${code}.${name.toLowerCase()}`, featureValues: [{ value: String(value) }] },
  ),
});

/** What a daily serving holds. The names are the same in every language. */
const nutrients = lookup<Record<string, [name: string, amount: string]>>({
  'vitamin-c': ['Vitamin C', '1000 mg'],
  multivitamin: ['Vitamin A, C, D, E', '100% NRV'],
  'fish-oil': ['EPA + DHA', '600 mg'],
  probiotics: ['Lactobacillus', '10¹⁰ CFU'],
  collagen: ['Collagen', '5 g'],
  biotin: ['Biotin', '300 µg'],
});

function ingredients(call: Call, { department, kind }: Product): string | undefined {
  const nutrient = nutrients[kind.category.code];
  if (nutrient) {
    const rows = [[detailText(call, 'energy'), '9 kcal'], nutrient];
    const cells = rows.map(([name, amount]) => `<tr><td>${name}</td><td>${amount}</td></tr>`).join('');
    return `<table><tr><th colspan="2">${detailText(call, 'serving')}</th></tr>${cells}</table>`;
  }
  const isCosmetic = ['skincare', 'makeup', 'hair', 'body', 'men'].includes(department) && !isTool(kind);
  return isCosmetic ? 'Aqua, Glycerin, Butylene Glycol, Niacinamide, Panthenol, Tocopherol.' : undefined;
}

function attributes(call: Call, { product, size }: Variant): Classification {
  const say = (key: string) => detailText(call, key);
  const { department, brand, traits } = product;
  return classification('ProductAttributes', {
    ovraUses: packText(call, 'use', product) || undefined,
    ovraIngredients: ingredients(call, product),
    ovraShippingInfo: traits.isVirtual ? say('virtual') : undefined,
    ovraPackSize: size,
    ovraStorageCondition: packText(call, 'storage', product) || undefined,
    ovraStorage: packText(call, 'storage', product) || undefined,
    ovraWarnings: packText(call, 'warning', product) || undefined,
    ovraPharmacy: traits.prescription ? say('pharmacist') : undefined,
    ...(department === 'skincare' && {
      ovraSkinType: say('skinType'),
      ovraNatural: Boolean(brand.cleanBeauty),
      ovraOilFree: product.kind.shape !== 'jar',
      ovraParabenFree: true,
      ovraTestedOnAnimails: false,
      ovraAllergenFree: false,
    }),
  });
}

/** Nail colours cannot be tried on. */
function tryOnShades({ product: { kind }, shade }: Variant): Classification[] {
  if (!shade || kind.shades === 'nails') return [];
  const name = kind.shades === 'hair' ? 'hairShadeArray' : 'makeupShadeArray';
  return [classification('TryOn', { [name]: JSON.stringify([shade.hex]) })];
}

function supplierFields(call: Call, code: string): ProductWsDTO {
  const { name, days, fee, freeFrom } = suppliers[code as keyof typeof suppliers];
  const paragraphs = [
    detailText(call, 'about', { name }),
    detailText(call, 'about.hours'),
    detailText(call, 'about.care'),
  ];
  return {
    supplierDescription: paragraphs.join('\n\n'),
    supplierWebUrl: code === 'S02' ? `${call.origin}/blog/1` : undefined,
    supplierDeliveryThreshold: call.price(inMarket(call.market, freeFrom)),
    supplierDeliveryCharge: call.price(inMarket(call.market, fee)),
    supplierPromise: detailText(call, 'days', { days }),
  };
}

/**
 * The parts of a record that only the product page gets: the long description, attributes, subscriptions and the
 * supplier's terms.
 */
export function detailFields(call: Call, variant: Variant): ProductWsDTO {
  const { product } = variant;
  const { traits } = product;
  const points = ['tested', 'returns'].map((key) => `<li>${detailText(call, key)}</li>`).join('');
  const summary = packText(call, 'description', product);
  return {
    description: `<p>${summary}</p><p><b>${detailText(call, 'why')}</b></p><ul>${points}</ul>`,
    classifications: [attributes(call, variant), ...tryOnShades(variant)],
    ...(traits.supplier && supplierFields(call, traits.supplier)),
    ...(traits.subscription && {
      subscriptionOfferList: offersOf(call),
      ovraSubscriptionMode: traits.subscription === 'only' ? 'ONE_OFF' : 'BOTH',
      ovraSubscriptionOffersInfo: SUBSCRIPTION_OFFERS,
    }),
  };
}
