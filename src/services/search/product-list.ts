import { ApiEndpoints } from '@/network/api-endpoints';
import { CartSelectors } from '@/store/cart-selectors';
import type { FieldsOf } from '@/store/request-types';
import { SearchActions } from '@/store/search/actions';
import { raiseOverlay } from '@/store/under-overlay';
import { send } from '../engine/define-calls';
import { productLists, within } from '../engine/record-lists';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, putOutcome, type Step, type Steps } from '../engine/steps';
import { findSponsored, listFields } from './sponsored';

export type ListRequest = Partial<FieldsOf<typeof SearchActions.searchProductList>> & {
  /** Nothing is stored, and no sponsored products are added. */
  wantsAnswerOnly?: boolean;
};

const searchLists = [
  'products',
  ...within('products', productLists),
  'sorts?',
  'breadcrumbs?',
  'facets?',
  'facets.values?',
  'facets.topValues?',
];

/** The query of an express list: only what the shop that delivers has in stock. */
export function expressQuery(query: string, storeId: string): string {
  const store = `${query.includes(':') ? '' : ':'}:ovraStoreCode:${storeId}`;
  return `${query}${query.includes('ovraStoreCode') ? '' : store}:isSDD:false`;
}

/** Further pages, sorts and filters build on the query that the answer names. Without one, it is what was asked. */
function withQuery(reply: Reply, query = ''): Reply {
  if (!query || reply.data.currentQuery?.query?.value) return reply;
  const value = query.includes(':') ? query : `${query}:`;
  return { ...reply, data: { ...reply.data, currentQuery: { query: { value } } } };
}

/** One page of products, for the list that asked and for the store. */
export function* searchProducts(run: Run<ListRequest>): Steps<Reply> {
  const { state, market } = run;
  const isExpress = CartSelectors.regionSupportExpress(state) && CartSelectors.expressMode(state);
  const storeId = isExpress ? CartSelectors.getExpressStoreId(state) : '';
  const { productListSearchApi: plain } = ApiEndpoints;
  const record = storeId ? { ...plain, api: `${plain.api}/${market}ExpressIndex` } : plain;
  const { query: asked } = run.request;
  const query = storeId && asked && !run.request.ovraIsPointRedemption ? expressQuery(asked, storeId) : asked;
  const request: ListRequest = { ...run.request, query };

  const { pageSize, currentPage, skipShowInPlp, isFetchingInsiderRecommendation: isRecommended } = request;
  const page = isRecommended ? {} : { currentPage, skipShowInPlp };
  const data = { ...page, pageSize, fields: listFields, query, ...request.otherQuery };
  // The overlay does not wait for the sponsored products, as the list does.
  const lowerOverlay = (request.isEnableLoading ?? true) ? raiseOverlay() : undefined;
  let reply: Reply;
  try {
    reply = withQuery(yield* send(run, { record, data, lists: searchLists }), query);
  } finally {
    lowerOverlay?.();
  }
  if (request.wantsAnswerOnly) return reply;

  const success = isRecommended
    ? SearchActions.searchInsiderRecommendationProductListSuccess
    : SearchActions.searchProductListSuccess;
  // The store keeps recommended products for the bag's strip. Callers with a callback show them elsewhere.
  if (!isRecommended || !request.searchProductListSuccess) yield putOutcome(run, success({ ...reply.data }));
  // The partner's products may not be in stock at the store that delivers.
  const sponsored = storeId ? undefined : yield* findSponsored(request);
  request.searchProductListSuccess?.(
    reply.data,
    sponsored?.sponsoredProducts,
    sponsored?.fsProducts,
    sponsored?.otherData,
    request,
  );
  return reply;
}

export const reportFailedSearch: Step<ListRequest>[] = [
  dispatch(SearchActions.searchProductListFailure, 'rawError'),
  callback('searchProductListFailure', 'rawError'),
];
