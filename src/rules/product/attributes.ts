import { asList } from '@/basics/as-list';
import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { formatDate } from '@/config/language/format-date';
import { marketFacts } from '@/config/market-facts';
import { serverNow } from '@/config/server-clock';
import { shopTime } from '@/config/shop-time';
import type { AlgoliaProductWsDTO, ProductWsDTO } from '@/records/product';
import { type AnyProduct, asText, isAlgoliaProductWsDTO, multilingual } from './record-kind';

const has = (text: unknown, part: string) =>
  typeof text === 'string' && text.toLowerCase().includes(part.toLowerCase());
const isTrue = (value: unknown) => value === true || value === 1 || value === '1';
const isFilled = (value: unknown) => (typeof value === 'string' || Array.isArray(value)) && value.length > 0;
const isRefill = (value: unknown) => ['refill', 'reuse', 'replace'].some((kind) => has(value, kind));

interface Feature {
  name: string;
  code: string;
  values: string[];
}

/** The claims in the product's classification. */
function features(product: ProductWsDTO): Feature[] {
  return asList(product.classifications)
    .filter(({ code }) => has(code, 'ECOClassificationCategory'))
    .flatMap((classification) => asList(classification.features))
    .map(({ name, code, featureValues }) => ({
      name: asText(name),
      code: asText(code),
      values: asList(featureValues).map(({ value }) => asText(value)),
    }));
}

/** A claim may be in a search result of the hosted index, in a field of the product, or in its classification. */
interface Claim {
  hit?: (hit: AlgoliaProductWsDTO) => boolean;
  product: (product: ProductWsDTO) => boolean;
  feature: (feature: Feature) => boolean;
}

const claim =
  ({ hit, product: inProduct, feature }: Claim) =>
  (product: AnyProduct): boolean => {
    if (!product) return false;
    if (isAlgoliaProductWsDTO(product)) return hit?.(product) ?? false;
    return inProduct(product) || features(product).some(feature);
  };

const named =
  (name: string, value?: string) =>
  (feature: Feature): boolean =>
    has(feature.name, name) && (value === undefined || feature.values.some((text) => has(text, value)));

const trend = (name: string) =>
  claim({
    hit: (hit) => has(multilingual(hit, 'latestTrends'), name),
    product: (product) => has(product.ovraLatestTrends, name),
    feature: named('ovraLatestTrends', name),
  });

export const getIsCleanBeauty = claim({
  hit: ({ cleanBeauty }) => isTrue(cleanBeauty) || String(cleanBeauty).toLowerCase() === 'true',
  product: ({ ovraCleanBeauty }) => isTrue(ovraCleanBeauty),
  feature: named('ovraCleanBeauty', 'true'),
});

export const getIsHalal = claim({
  hit: ({ halal }) => isTrue(halal),
  product: ({ ovraHalal }) => isTrue(ovraHalal),
  feature: named('ovraHalal', 'true'),
});

export const getIsOrganic = claim({
  hit: ({ organic }) => isTrue(organic),
  product: ({ ovraIsOrganic }) => isTrue(ovraIsOrganic),
  feature: named('ovraOrganic', 'true'),
});

export const getIsJBeauty = trend('J-Beauty');
export const getIsKBeauty = trend('K-Beauty');

export const getIsSizeForYou = claim({
  hit: (hit) => isFilled(multilingual(hit, 'volume')),
  product: ({ ovraVolume }) => isTrue(ovraVolume),
  feature: named('ovraVolume'),
});

export const getIsSustainablePaper = claim({
  hit: (hit) =>
    isFilled(multilingual(hit, 'betterIngredients')) ||
    isFilled(multilingual(hit, 'betterPackaging')) ||
    isTrue(hit.refillPack) ||
    isRefill(hit.refillPackType),
  product: ({ ovraBetterIngredients, ovraBetterPackaging, ovraRefillPack, ovraRefillPackType }) =>
    [ovraBetterIngredients, ovraBetterPackaging].some((value) => isFilled(value) || isTrue(value)) ||
    isTrue(ovraRefillPack) ||
    isTrue(ovraRefillPackType) ||
    isRefill(ovraRefillPackType),
  feature: ({ code, values }) =>
    code.includes('ovrarefillpack')
      ? values.some((value) => has(value, 'true') || isRefill(value))
      : /ovrabetter(packaging|ingredients)/.test(code) && values.some(isFilled),
});

export const getIsPrescriptionProduct = (product: AnyProduct): boolean => {
  const { prescription, ovraPrescription } = (product ?? {}) as ProductWsDTO;
  return Boolean(prescription || ovraPrescription);
};

const flag = (value: boolean | string | undefined) => value === true || value === 'true';
/** Sold and delivered by its supplier. */
export const getIsSDD = (product: ProductWsDTO | null | undefined): boolean => flag(product?.ovraIsSDD);
export const getIsVirtualProduct = (product: ProductWsDTO | null | undefined): boolean =>
  flag(product?.ovraIsVirtualProduct);

export function getIsSubscription(product: AnyProduct): boolean {
  if (!BuConfigFlags.isSubscriptionEnable() || !product) return false;
  if (isAlgoliaProductWsDTO(product)) return Boolean(product.subscription);
  return asList(product.subscriptionOfferList).length > 0 || isTrue(product.ovraSubscribable);
}

/** Markets define pre-orders by a period or by a flag of the product. */
export function getIsPreOrder(record: ProductWsDTO | null | undefined): boolean {
  if (!BuConfigFlags.isPreOrderEnable() || !record) return false;
  const { ovraPreOrderStartDate: start, ovraPreOrderEndDate: end } = record;
  if (marketFacts().hasPreOrderPeriods && start && end) {
    return DateUtils.checkTimeisBetween(serverNow(), start, end);
  }
  return Boolean(record.preOrder || record.product?.preOrder);
}

/** In the form in which carts have it: "DD/MM/YYYY". */
export function getPreOrderDeliveryDate(product: ProductWsDTO | null | undefined): string | undefined {
  const date = asText(product?.ovraPreOrderDeliveryDate);
  if (!date) return undefined;
  return DateUtils.convertDateStringToNewFormat(shopTime(date), 'YYYY-MM-DDTHH:mm:ss.SSSZ', 'DD/MM/YYYY') || date;
}

/** The same date as the shopper reads it. */
export const preOrderDateText = (date: string): string =>
  formatDate(DateUtils.convertDateStringToDate(date, 'DD/MM/YYYY'), 'DD/MM/YYYY') || date;
