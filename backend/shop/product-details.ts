import type { Classification, ProductWsDTO } from '@/records/product';
import type { Call } from '../call';
import { lookup } from '../lookup';
import { pathTo } from './categories';
import { supplierTerms } from './delivery';
import { detailText } from './detail-texts';
import { isGiftSet, isTool } from './kinds';
import { packText } from './pack-texts';
import { sizeOf } from './product-record';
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

const creams = 'Aqua, Glycerin, Butylene Glycol, Niacinamide, Panthenol, Tocopherol.';
const waxes = 'Ricinus Communis Seed Oil, Cera Alba, Butyrospermum Parkii Butter, Tocopherol.';
const oils = 'Helianthus Annuus Seed Oil, Caprylic/Capric Triglyceride, Squalane, Tocopherol.';
const powders = 'Mica, Silica, Zea Mays Starch, Zinc Stearate, Tocopherol.';
const soaps = 'Aqua, Sodium Cocoyl Isethionate, Cocamidopropyl Betaine, Glycerin, Parfum.';
const sunFilters = 'Aqua, Zinc Oxide, Ethylhexyl Triazone, Glycerin, Tocopherol.';

/** Under the international names, by kind or group; everything else that is put on skin or hair is a cream. */
const formulas = lookup<Record<string, string>>({
  'gel-cleanser': soaps,
  'foam-cleanser': soaps,
  'cleansing-oil': oils,
  suncare: sunFilters,
  lips: waxes,
  powder: powders,
  blush: powders,
  eyeshadow: powders,
  'nail-polish': 'Ethyl Acetate, Butyl Acetate, Nitrocellulose, Isopropyl Alcohol.',
  eyeliner: waxes,
  'brow-pencil': waxes,
  shampoo: soaps,
  'hair-spray': 'Alcohol Denat., Aqua, VP/VA Copolymer, Panthenol, Parfum.',
  'hair-oil': oils,
  'shower-gel': soaps,
  'bath-salts': 'Sodium Chloride, Magnesium Sulfate, Parfum.',
  'soap-bar': 'Sodium Palmate, Sodium Cocoate, Aqua, Glycerin, Parfum.',
  'men-wash': soaps,
  'shaving-foam': soaps,
});

/** Codes and cards have none, and those of a set are on its pieces. */
function ingredients(call: Call, { department, kind, traits }: Product): string | undefined {
  if (traits.isVirtual || traits.isMemberCard || isGiftSet(kind)) return undefined;
  const nutrient = nutrients[kind.category.code];
  if (nutrient) {
    const rows = [[detailText(call, 'energy'), '9 kcal'], nutrient];
    const cells = rows.map(([name, amount]) => `<tr><td>${name}</td><td>${amount}</td></tr>`).join('');
    return `<table><tr><th colspan="2">${detailText(call, 'serving')}</th></tr>${cells}</table>`;
  }
  const isCosmetic = ['skincare', 'makeup', 'hair', 'body', 'men'].includes(department) && !isTool(kind);
  return isCosmetic
    ? pathTo(kind.category).reduce((formula, { code }) => formulas[code] ?? formula, creams)
    : undefined;
}

function attributes(call: Call, variant: Variant): Classification {
  const { product } = variant;
  const say = (key: string) => detailText(call, key);
  const { department, brand, traits } = product;
  const formula = ingredients(call, product);
  return classification('ProductAttributes', {
    ovraUses: packText(call, 'use', product) || undefined,
    ovraIngredients: formula,
    ovraShippingInfo: traits.isVirtual ? say('virtual') : undefined,
    ovraPackSize: sizeOf(call, variant),
    ovraStorageCondition: packText(call, 'storage', product) || undefined,
    ovraStorage: packText(call, 'storage', product) || undefined,
    ovraWarnings: packText(call, 'warning', product) || undefined,
    ovraPharmacy: traits.prescription ? say('pharmacist') : undefined,
    ...(department === 'skincare' &&
      formula && {
        ovraSkinType: say('skinType'),
        ovraNatural: Boolean(brand.cleanBeauty),
        ovraOilFree: formula !== oils && product.kind.shape !== 'jar',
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
  const { name, days } = suppliers[code as keyof typeof suppliers];
  const { fee, freeFrom } = supplierTerms(call.market, code);
  const paragraphs = [
    detailText(call, 'about', { name }),
    detailText(call, 'about.hours'),
    detailText(call, 'about.care'),
  ];
  return {
    supplierDescription: paragraphs.join('\n\n'),
    supplierWebUrl: code === 'S02' ? `${call.origin}/blog/1` : undefined,
    supplierDeliveryThreshold: call.price(freeFrom),
    supplierDeliveryCharge: call.price(fee),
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
      ovraSubscriptionOffersInfo: SUBSCRIPTION_OFFERS,
    }),
  };
}
