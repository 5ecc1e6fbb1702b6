import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { searchParameters } from '@/rules/product-list/search-parameters';
import type { QueryInput } from '@/rules/product-list/search-query';
import { currentStore } from '@/store/current-store';
import type { ProductListProps } from '../product-list-props';
import type { ListState } from './list-state';
import { isLastPersonalPage } from './personal-page';
import { isLastTagPage } from './tag-page';

/** The list shows the page of some tags: the tag service lists the products, the shop's search loads them. */
export const isTagPage = ({ isAwooNununi, awooNununiRelatedKeywordStyle }: ProductListProps): boolean =>
  Boolean(isAwooNununi) && awooNununiRelatedKeywordStyle !== 'below' && BuConfigFlags.isTagServicePageOn() === true;

/** A category offers the tags of its products. */
export const hasTags = ({ isAwooNununi, awooNununiRelatedKeywordStyle }: ProductListProps): boolean =>
  Boolean(isAwooNununi) && awooNununiRelatedKeywordStyle === 'below' && BuConfigFlags.isTagServiceInLists() === true;

/** The parent passes the products of each page. With a filter or a keyword the search loads further pages itself. */
export const isPersonal = (props: ProductListProps, state: ListState): boolean =>
  Boolean(props.isFromYouMayInterested) && !state.isFiltered && !state.keyword;

export function isLastPage(props: ProductListProps, state: ListState): boolean {
  if (isTagPage(props)) return isLastTagPage(state);
  if (isPersonal(props, state)) return isLastPersonalPage(props, state.servicePage);
  const { currentPage = 0, totalPages = 0 } = state.apiData?.pagination ?? {};
  return currentPage + 1 >= totalPages;
}

export interface ListRequest {
  page: number;
  pageSize: number;
  query: string;
  parameters: Record<string, unknown>;
  pageId: string;
  eventType: string;
}

function sortOf(props: ProductListProps, { sortData }: ListState): string | undefined {
  // The tag service's own sorts mean nothing to the shop.
  if (isTagPage(props)) return sortData.length ? 'bestSeller' : props.sortName;
  if (sortData.length) return PlpUtils.getSelectedSort(sortData)?.code;
  return props.sortName || (props.couponCode ? 'bestSeller' : undefined);
}

/** The data for the advertising partner about the list, so that its products match. */
function advertising(props: ProductListProps) {
  const isCategory = props.isCategory && !props.isFromPromotionLandingPage;
  const eventType = props.isFromHomePage ? 'FromHomePage' : isCategory ? 'viewCategory' : 'viewSearchResult';
  return {
    pageId: BuConfigFlags.getCriteoPageId(eventType),
    eventType: props.isFromYouMayInterested || props.showAds === false ? '' : eventType,
  };
}

/** A personal list that restarts, for example with another sort, requests all products that it has shown. */
function personalCodes(props: ProductListProps, state: ListState): string[] {
  if (!isPersonal(props, state) || state.apiData) return [];
  return [...new Set(state.personalPages.flatMap((page) => page.split(',')))];
}

function queryOf(props: ProductListProps, state: ListState, isNewSort: boolean): string | undefined {
  const input: QueryInput = {
    ...props,
    // Without the tag service its tags are ordinary search words.
    query: state.relatedProductCodes ?? props.query ?? (state.selectedKeywords.join(' ') || undefined),
    isExpressMode: currentStore.state()?.cart.isExpressMode,
    sortData: state.sortData,
    tempApiData: state.apiData,
    currentQuery: state.currentQuery,
    sortUpdateReCallAPI: state.isFiltered || isNewSort,
  };
  // Sorts left from an earlier search contain its query, which is outdated.
  return PlpUtils.getCallApiQuery(input) ?? PlpUtils.getCallApiQuery({ ...input, sortData: [] });
}

/** The next page of a list; undefined when there is none. `codes` are the products from the tag service. */
export function nextRequest(
  props: ProductListProps,
  state: ListState,
  { isNewSort = false, codes }: { isNewSort?: boolean; codes?: string[] } = {},
): ListRequest | undefined {
  const { currentPage = 0, totalPages = 0 } = state.apiData?.pagination ?? {};
  const isOwnPaging = !codes && !isPersonal(props, state) && state.apiData;
  const page = isOwnPaging ? currentPage + 1 : 0;
  const personal = personalCodes(props, state);
  const owner = personal.length ? { ...props, query: personal.join(',') } : props;
  const query = codes ? codes.join(' ') : queryOf(owner, state, isNewSort && !personal.length);
  if (query === undefined || (isOwnPaging && page >= totalPages)) return undefined;
  const sort = sortOf(props, state);
  const parameters = { ...props.otherQuery, ...searchParameters(props.isFromSearch), ...(sort && { sort }) };
  const pageSize = Math.max(props.limitProductNumber ?? 20, personal.length);
  return { page, pageSize, query, parameters, ...advertising(props) };
}
