import { marketFacts } from '@/config/market-facts';
import type { ProductSearchResult, SortOption } from '@/records/product';

/**
 * One text of fields separated by ":": the words or product codes, the sort, then pairs of a facet and its value.
 * Nothing in it is escaped.
 */
export type ProductSearchQuery = string;

/** The input for a list's product search. */
export interface QueryInput {
  /** Words, or codes of base products separated by spaces or commas. */
  query?: string;
  category?: string;
  brand?: string;
  /** A complete query, from a link or built by the screen. */
  fullQuery?: string;
  isExpressMode?: boolean;
  productCodeArray?: string[];
  /** A query that is sent as it is. */
  productCode?: string;
  sortData?: SortOption[];
  /** The list's last answer; undefined for its first page. */
  tempApiData?: ProductSearchResult;
  /** The query that the backend reports, perhaps with another sort. */
  currentQuery?: string;
  productBrandCode?: string;
  promotionTagCodes?: string;
  allPromotionCodes?: string;
  isFromSearch?: boolean;
  /** More facets: every field is a pair. */
  queryData?: Record<string, string | number>[];
  sortName?: string;
  /** Reloads the list after its sort or its words changed. */
  sortUpdateReCallAPI?: boolean;
  isScrollToEndNextPage?: boolean;
  supplierName?: string;
  couponCode?: string;
  /** Sends product codes as words, so that products hidden from lists are found too. */
  skipShowInPlp?: boolean;
}

/** The sort that the backend applied, else the market's default. */
export function getSelectedSort(sorts: SortOption[] | null | undefined): SortOption | null {
  if (!sorts?.length) return null;
  const bestSeller = marketFacts().sortsByBestSeller ? sorts.find(({ code }) => code === 'bestSeller') : undefined;
  return sorts.find(({ selected }) => selected === true) ?? bestSeller ?? sorts[0] ?? null;
}

export const getNowSortName = (sorts: SortOption[] | null | undefined): string => getSelectedSort(sorts)?.name ?? '';

const isPresent = (value: unknown) => value !== undefined && value !== null;
const pair = (key: string, value: string | number | undefined) => (isPresent(value) ? `:${key}:${value}` : '');

const extraPairs = (queryData: QueryInput['queryData']) =>
  (queryData ?? [])
    .flatMap((record) => Object.entries(record))
    .map(([key, value]) => pair(key, value))
    .join('');

const isCodeList = (text: string | undefined): text is string => Boolean(text?.startsWith('BP_'));

function nextPage({ fullQuery, tempApiData }: QueryInput): string | undefined {
  const echo = tempApiData?.currentQuery?.query?.value;
  const page = tempApiData?.pagination?.currentPage;
  const isFirstPage = isPresent(page) && Number(page) < 1;
  if (isCodeList(fullQuery) && isFirstPage && !echo?.startsWith(fullQuery)) return fullQuery + (echo ?? '');
  return echo;
}

/** Products by their codes, as words; in the express search as facets too. */
function codeListQuery(codes: string, input: QueryInput): string {
  const { isExpressMode, isFromSearch, sortName, queryData } = input;
  const selected = getSelectedSort(input.sortData)?.code;
  const sort = input.sortData?.length ? selected : sortName;
  let text = sort ? `${codes}:${sort}` : codes;
  if (isExpressMode && isFromSearch) text = isPresent(sort) ? `${codes}:${sort}:code:${codes}` : `::code:${codes}`;
  if (!queryData?.length) return text;
  const needsSortField = !input.sortData?.length && !isPresent(sortName) && !isExpressMode;
  return text + (needsSortField ? ':' : '') + extraPairs(queryData);
}

/**
 * Promotions and suppliers repeat their key, so that the first one is in the sort's field: the backend relies on it.
 * After another pair that would break the pairs, so there they are written like the others.
 */
function facets(input: QueryInput): string {
  const { category, brand, productBrandCode, promotionTagCodes, allPromotionCodes, supplierName, couponCode } = input;
  let text = pair('category', category) + pair('productBrandCode', brand) + pair('productBrandCode', productBrandCode);
  const promotion = (key: string, value?: string) => pair(text ? key : `${key}:${key}`, value);
  text += promotion('promotionTagCodes', promotionTagCodes);
  text += promotion('allPromotionCodes', allPromotionCodes);
  if (isPresent(supplierName))
    text += text ? `:supplierName:${supplierName}` : `supplierName:supplierName:${supplierName}`;
  return text + pair('redeemDigitalCoupon', couponCode) + extraPairs(input.queryData);
}

/** The query of a list's next request; undefined when it depends on an answer that has not arrived. */
export function getCallApiQuery(input: QueryInput): ProductSearchQuery | undefined {
  const { fullQuery, tempApiData, currentQuery, productCodeArray, couponCode } = input;
  if (input.sortUpdateReCallAPI) return currentQuery;
  if (isPresent(fullQuery) && !tempApiData) return fullQuery;
  if (tempApiData && (isPresent(fullQuery) || input.isScrollToEndNextPage)) return nextPage(input);
  if (productCodeArray?.length) {
    return input.skipShowInPlp ? productCodeArray.join(' ') : `::code:${productCodeArray.join(':code:')}`;
  }
  if (isPresent(input.productCode)) return input.productCode;

  const text = input.query?.replace(/^ /, '');
  if (isCodeList(text)) return codeListQuery(text, input);
  const pairs = facets(input);
  const opensWithPromotion = /^:(promotionTagCodes|allPromotionCodes):\1:/.test(pairs);
  if (pairs.length <= 1 || opensWithPromotion) return (text ?? '') + pairs;
  if (isPresent(text) && input.sortData?.length) return currentQuery;
  return `${text ?? ''}:${isPresent(couponCode) ? 'bestSeller' : 'mostRelevance'}${pairs}`;
}
