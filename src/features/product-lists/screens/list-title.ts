import type { BrandListEntry, CategoryRecord } from '@/records/catalogue';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';

/** The words at the beginning of a query. Product codes are not used as a title. */
export function searchedWords(fullQuery = ''): string | undefined {
  const [text = ''] = fullQuery.split(':');
  return /^(BP_)?\d+\b/.test(text) ? undefined : text.trim() || undefined;
}

const isNumeric = (text: string) => /^\d+$/.test(text);

const hasCategory = (category: CategoryRecord, code: string): boolean =>
  String(category.categoryCode) === code || Boolean(category.subCategoryList?.some((one) => hasCategory(one, code)));

/** The main category of the code, else the brand with that code among the products. */
function getCategoryTitle(
  code: string,
  products: ProductWsDTO[] = [],
  categories: CategoryRecord[] = [],
): string | undefined {
  const category = categories.find((one) => hasCategory(one, code));
  if (category) return category.name;
  return products.find(({ masterBrand }) => masterBrand?.name && String(masterBrand.code) === code)?.masterBrand?.name;
}

/** A brand's page is at "/all-brands/b/<code>" or "/<language>/b/<code>"; "/b/brandList" lists all brands. */
function codeInAddress(brandUrl = ''): string | undefined {
  if (!/\/all-brands\/b|\/b\/(?!brandList)/.test(brandUrl)) return undefined;
  const parts = brandUrl.split('/');
  return parts[parts.lastIndexOf('b') + 1];
}

function getBrandTitle(value: string, brands: BrandListEntry[] = []): string | undefined {
  const isSame = (text?: string) => text?.toLowerCase() === value.toLowerCase();
  return brands.find(
    ({ brandUrl, code, name }) =>
      codeInAddress(brandUrl) === value || code === value || brandUrl === value || isSame(name),
  )?.name;
}

interface Sources {
  products?: ProductWsDTO[];
  categories?: CategoryRecord[];
  brands?: BrandListEntry[];
}

/** The title of a list, from its first filter. Some backends only contain that filter's code. */
export function titleOfSearch(
  breadcrumbs: ProductSearchResult['breadcrumbs'],
  search: { category?: string; brand?: string; productBrandCode?: string; fullQuery?: string },
  { products, categories, brands }: Sources,
): string | undefined {
  const value = breadcrumbs?.[0]?.facetValueName;
  if (!value || !isNumeric(value)) return value;
  if (search.category) return getCategoryTitle(value, products, categories);
  if (search.brand || search.productBrandCode) return getBrandTitle(value, brands);
  if (!search.fullQuery) return value;
  return getCategoryTitle(value, products, categories) ?? getBrandTitle(value, brands);
}
