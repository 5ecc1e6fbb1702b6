import { marketFacts } from '@/config/market-facts';
import type { ProductWsDTO } from '@/records/product';

export interface AttributeRow {
  /** Its title is the text "pdp_description_" + name. */
  name: string;
  kind: 'section' | 'heading' | 'badge';
  /** The HTML texts of a section. */
  values?: string[];
}

const badges = ['ovraNatural', 'ovraOilFree', 'ovraParabenFree', 'ovraTestedOnAnimails', 'ovraAllergenFree'];
const hongKongOnly = ['ovraPackSize', 'ovraTipsAdviceHtml', 'ovraStorageCondition'];
const notInHongKong = ['ovraInformativeText2', 'ovraStorage'];

const order = [
  'ovraInformativeText3',
  'ovraInformativeText2',
  'ovraInformativeText1',
  'ovraUses',
  'ovraIngredients',
  'ovraShippingInfo',
  ...hongKongOnly,
  'ovraStorage',
  'pharmacy',
  'ovraSkinType',
  'ovraSPF',
  'suitable',
  ...badges,
  'ovraWarnings',
  'ovraRecyclingInfo',
  'ovraPharmacy',
  'ovraWidth',
  'ovraHeight',
  'ovraDepth',
];

/** Further classifications serve the search and the try-on. */
export const featuresOf = (product: ProductWsDTO | undefined) => product?.classifications?.[0]?.features ?? [];

/** The sections under the description, in order. */
export function attributeRows(product: ProductWsDTO | undefined, market: string | undefined): AttributeRow[] {
  const features = new Map(featuresOf(product).map(({ name, featureValues }) => [name, featureValues ?? []]));
  const hidden = marketFacts(market).hasOwnDescription ? notInHongKong : hongKongOnly;
  return order.flatMap((name): AttributeRow[] => {
    if (name === 'pharmacy') return product?.pharmacy ? [{ name, kind: 'heading' }] : [];
    if (name === 'suitable') return badges.every((badge) => features.has(badge)) ? [{ name, kind: 'heading' }] : [];
    const values = features.get(name)?.flatMap(({ value }) => value || []) ?? [];
    if (badges.includes(name)) return values.includes('true') ? [{ name, kind: 'badge' }] : [];
    return values.length > 0 && !hidden.includes(name) ? [{ name, kind: 'section', values }] : [];
  });
}
