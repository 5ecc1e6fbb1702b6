import { asList } from '@/basics/as-list';
import { EnvConstants } from '@/config/build/build-config';
import type { CategoryNameLevel, ProductWsDTO } from '@/records/product';
import { currentStore } from '@/store/current-store';
import { type AnyProduct, asText, isAlgoliaProductWsDTO, multilingual } from './record-kind';

export function getPDPProductName(product: AnyProduct): string {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) return asText(multilingual(product, 'name')) || asText(product.name);
  return asText(product.name) || asText(product.productName);
}

/** The brand's own field, else that of the category that represents the brand. */
function ofBrand(product: AnyProduct, field: 'name' | 'code', plain: 'brandName' | 'brandCode'): string {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) {
    return asText(multilingual(product, 'brand')) || asText(multilingual(product, 'category'));
  }
  const { masterBrand } = product;
  const brand = masterBrand && (masterBrand[field] ? masterBrand : masterBrand.category);
  return brand ? (brand[field] ?? '') : asText(product[plain]);
}

export const getPDPBrandName = (product: AnyProduct): string => ofBrand(product, 'name', 'brandName');
export const getPDPBrandCode = (product: AnyProduct): string => ofBrand(product, 'code', 'brandCode');

/** The brand's logo; without one the caller shows a placeholder. */
export function getPDPBrandImage(product: ProductWsDTO | null | undefined): { uri: string } | undefined {
  const path = product?.masterBrand?.smallLogo?.url;
  return path ? { uri: EnvConstants.TOLVARY_IMAGE() + path } : undefined;
}

const longest = 100;
const joined = (product: AnyProduct, field: 'name' | 'code') =>
  asList((product as ProductWsDTO | null | undefined)?.categories)
    .map((category) => category[field])
    .filter(Boolean)
    .join('|')
    .slice(0, longest);

export const getCategoryName = (product: AnyProduct): string =>
  isAlgoliaProductWsDTO(product) ? asText(multilingual(product, 'category')) : joined(product, 'name');

export const getCategoryId = (product: AnyProduct): string => joined(product, 'code');

/** Paths of category pages have a segment "c" or "lc". */
const isCategory = ({ url }: { url?: string }) => /(^|\/)l?c(\/|$)/.test(url ?? '');

export const getCategoryCode = (product: ProductWsDTO | null | undefined): string =>
  asList(product?.categories).findLast(isCategory)?.code ?? '';

export const notSet = 'not set';

export const getCategoryNameByLevel = (levels: CategoryNameLevel[] | undefined, level: number): string =>
  asList(levels).find((entry) => entry.level === level)?.name || notSet;

interface Crumb {
  name?: string;
  url?: string;
}

/** The breadcrumbs of the product page that was loaded last. */
const crumbs = (): Crumb[] => asList(currentStore.state()?.pdp?.breadcrumbData);
const isCategoryCrumb = (crumb: Crumb): crumb is Required<Crumb> => Boolean(crumb.name) && isCategory(crumb);

export const getTaxonomy = (): string[] =>
  crumbs()
    .filter(isCategoryCrumb)
    .map((crumb) => crumb.name);

export const getSubCategory = (): string => getTaxonomy().at(-1) ?? '';

export function getTax(position: number): string {
  const crumb = crumbs()[position];
  return crumb && isCategoryCrumb(crumb) ? crumb.name : '';
}
