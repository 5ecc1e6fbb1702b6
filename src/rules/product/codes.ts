import { asList } from '@/basics/as-list';
import type { ProductWsDTO, VariantOption } from '@/records/product';
import { getPDPProductName } from './identity';
import { type AnyProduct, asText, isAlgoliaProductWsDTO } from './record-kind';

export const VARIANT_TYPE = {
  NONE: 'NONE',
  COLOR: 'COLOR',
  SIZE: 'SIZE',
  COLORNAME: 'COLORNAME',
  VOLUME: 'VOLUME',
} as const;
export type VARIANT_TYPE = keyof typeof VARIANT_TYPE;

/** "BP_400080" names a product with all its variants, "400080" the first of these. Some backends send a number. */
export const withoutBasePrefix = (code?: string): string => String(code ?? '').replace('BP_', '');

/** The code for the bag and the member's lists: that of the record's variant. */
export function getProductVariantCode(product: AnyProduct): string {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) return product.id ?? '';
  const { variantCode, defaultVariantCode, code, productCode } = product;
  return variantCode ?? defaultVariantCode ?? withoutBasePrefix(code ?? productCode);
}

export const getProductSelectedCode = (product: ProductWsDTO | null | undefined): string =>
  product?.baseOptions?.[0]?.selected?.code ?? '';

/** The code as shoppers see it, and as the member's lists contain it. */
export const getProductCode = getProductVariantCode;

/** The product in links and in analytics. */
export const getPDPCode = (product: AnyProduct): string => {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) return product.id ?? '';
  return product.code ?? product.productCode ?? '';
};

export const getProductVariantOptions = (product: ProductWsDTO | null | undefined): VariantOption[] =>
  asList(product?.variantOptions);

const qualifiers: Partial<Record<VARIANT_TYPE, string[]>> = {
  COLOR: ['colorHexCode', 'ovraColorHexCode'],
  SIZE: ['variantSize', 'ovraVariantSize'],
  COLORNAME: ['ColorDescription', 'ovraColorDescription'],
};

/** The colour code, the size or the colour's name of a variant. */
export const getQualifier = (option: VariantOption | null | undefined, kind: VARIANT_TYPE): string =>
  asText(
    asList(option?.variantOptionQualifiers).find(({ qualifier = '' }) => qualifiers[kind]?.includes(qualifier))?.value,
  );

/** What distinguishes a variant, with its value. A variant with a single qualifier counts as one without any. */
export function getProductOption(
  option: VariantOption | null | undefined,
  kind: VARIANT_TYPE = 'NONE',
): [VARIANT_TYPE, string] {
  const value = asList(option?.variantOptionQualifiers).length < 2 ? '' : getQualifier(option, kind);
  return value ? [kind, value] : ['NONE', ''];
}

/**
 * The colour or the size of the record's variant, for lists of bought or saved products. Empty when the product's name
 * already contains it.
 */
export function getVariantName(product: ProductWsDTO | null | undefined): string {
  const code = getProductVariantCode(product);
  const options = [...getProductVariantOptions(product), product?.baseOptions?.[0]?.selected];
  const option = options.find((one) => one?.code === code);
  const name =
    getProductOption(option, 'COLORNAME')[1] || getProductOption(option, 'SIZE')[1] || asText(product?.contentSizeUnit);
  return getPDPProductName(product).toLowerCase().includes(name.toLowerCase()) ? '' : name;
}

/** The name of a line's product as one text, distinct from lines with its other colours. */
export const getBoughtName = (product: ProductWsDTO | null | undefined): string =>
  [getPDPProductName(product), getVariantName(product)].filter(Boolean).join(', ');

export function determineProductVariantType(product: ProductWsDTO | null | undefined): VARIANT_TYPE {
  if (product?.ovraVariantType === 'SizeVariant') return 'SIZE';
  if (product?.ovraVariantType === 'ColorVariant') return 'COLOR';
  const [first, second] = getProductVariantOptions(product);
  if (!second) return 'NONE';
  const kinds: VARIANT_TYPE[] = ['COLOR', 'SIZE'];
  return kinds.find((kind) => getProductOption(first, kind)[0] === kind) ?? 'NONE';
}
