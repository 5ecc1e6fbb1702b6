import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { NununiActions } from '@/store/nununi/actions';
import type { FieldsOf } from '@/store/request-types';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { SearchSaga } from '../search';

/** The market's account at the tag service; without one there are no tags. */
const account = (): string | undefined => BuConfigFlags._getBuConfigList().AWOO?.AWOO_ID || undefined;

const hasAccount = () => Boolean(account());

const tagService = { via: 'awooNununiAPINetworking', path: () => ({ nununiId: account() }) } as const;

export const NununiSaga = defineCalls(NununiActions, {
  getProductTags: {
    ...tagService,
    mode: 'latest',
    when: ({ payload }) => hasAccount() && Boolean(payload?.productId),
    record: ApiEndpoints.getProductTags,
    path: ({ payload }) => ({ nununiId: account(), productId: payload.productId }),
    success: [dispatch(NununiActions.getProductTagsSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(NununiActions.getProductTagsFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  postClassifyProductType: {
    isRead: true,
    ...tagService,
    when: hasAccount,
    record: ApiEndpoints.postClassifyProductType,
    data: ({ payload }) => payload,
    lists: ['result.tags?'],
    success: [dispatch(NununiActions.postClassifyProductTypeSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(NununiActions.postClassifyProductTypeFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  postNununiPage: {
    isRead: true,
    ...tagService,
    mode: 'latest',
    // A tag page waits for its products, so it has to be told that there are none.
    before: [
      () => {
        if (!hasAccount()) throw { code: 'NO_TAG_SERVICE' };
      },
    ],
    record: ApiEndpoints.postNununiPage,
    data: ({ payload: { tags, page, limit, sort, select } }) =>
      Object.fromEntries(Object.entries({ tags, page, limit, sort, select }).filter(([, value]) => value)),
    lists: ['result.products?', 'result.tags?', 'result.suggestionTags?'],
    success: [dispatch(NununiActions.postNununiPageSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(NununiActions.postNununiPageFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  getNununiProduct: {
    ...tagService,
    mode: 'latest',
    when: hasAccount,
    record: ApiEndpoints.getNununiProduct,
    success: [dispatch(NununiActions.getNununiProductSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(NununiActions.getNununiProductFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  nununiPageInit: {
    afterLoss: { ignore: 'It only reads.' },
    mode: 'latest',
    steps: startTagPage,
    success: [callback('payload.onSuccess')],
    failure: [callback('payload.onFailure')],
  },
});

/** The tag service only names its products; the shop's own search has their prices and stock. */
function* startTagPage({ payload }: Run<FieldsOf<typeof NununiActions.nununiPageInit>>): Steps {
  const { onSuccess, onFailure, productSearchCallback, ...page } = payload;
  const tagPage = yield* NununiSaga.postNununiPage({ payload: page });
  const products = tagPage?.data?.result?.products;
  if (!products) throw { code: 'NO_TAG_PAGE' };
  // An empty query would find the whole shop.
  if (products.length === 0) return productSearchCallback?.({ products: [] });
  const found = yield* SearchSaga.searchProductList({
    query: products.flatMap(({ productId }) => (productId ? `BP_${productId.replace('BP_', '')}` : [])).join(' '),
    pageSize: products.length,
    searchProductListSuccess: productSearchCallback,
    isFetchingInsiderRecommendation: false,
    isEnableLoading: false,
  });
  if (!found) throw { code: 'NO_TAG_PAGE' };
}
