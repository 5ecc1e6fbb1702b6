import type { ProductWsDTO } from '@/records/product';

export { getFoundationFinderProductQueryCode } from '@/rules/product/foundation-query';

/** A shade of the beauty profile's foundation result, with its product if it was found. */
interface ShadeEntry {
  key?: string;
  product?: ProductWsDTO;
  productCode?: string;
  colorCode?: string;
  brand?: string;
  name?: string;
  attributes?: string[];
}

interface FoundationResult<Tips> {
  promotionCode?: string;
  isSensitiveSkinActive?: boolean;
  tips?: Tips;
}

function matchOf(entries: ShadeEntry[], key: string) {
  const entry = entries.findLast((one) => one.key === key && one.product);
  if (!entry?.product) return {};
  const { product } = entry;
  return {
    base_product_code: product.code,
    brand: entry.brand,
    hexcolor: entry.colorCode?.slice(1),
    image: product.images?.[0]?.url,
    product_code: entry.productCode,
    sensitive_skin: { active: false, title: 'SENSITIVE SKIN' },
    tags: entry.attributes,
    title: entry.name,
    original_price: product.ovraPrice?.formattedValue,
    discount_price: typeof product.price === 'object' ? product.price?.formattedValue : undefined,
  };
}

/** The beauty profile's shades in the form of the foundation finder's own result. */
export const getFoundationProduct = <Tips>(result: FoundationResult<Tips> | undefined, entries: ShadeEntry[]) => ({
  best: matchOf(entries, 'best'),
  darker: matchOf(entries, 'darker'),
  light: matchOf(entries, 'lighter'),
  promotion_code: result?.promotionCode,
  sensitiveSkin: result?.isSensitiveSkinActive,
  tips: result?.tips,
});
