import { ApiEndpoints } from '@/network/api-endpoints';
import { StoreActions } from '@/store/store/actions';
import { StoreListActions } from '@/store/store-list/actions';
import { defineCalls, send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { type Creator, callback, dispatch, type Steps } from '../engine/steps';
import { storeListQuery } from './store-query';

/** The market, its languages, and the markets that can be chosen. */
const marketCalls = defineCalls(StoreActions, {
  fetchBaseSites: {
    mode: 'latest',
    record: ApiEndpoints.getBaseSites,
    lists: ['baseSites'],
    success: [dispatch(StoreActions.fetchBaseSitesSuccess, 'body'), callback('payload.onSuccess')],
    failure: [
      dispatch(StoreActions.fetchBaseSitesFailure, 'networkError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
  fetchBaseStores: {
    mode: 'latest',
    record: ApiEndpoints.getBaseStores,
    success: [dispatch(StoreActions.fetchBaseStoresSuccess, 'body')],
    failure: [dispatch(StoreActions.fetchBaseStoresFailure, 'rawError')],
  },
  fetchLanguages: {
    mode: 'latest',
    record: ApiEndpoints.getLanguages,
    lists: ['languages?'],
    success: [dispatch(StoreActions.fetchLanguagesSuccess, 'body'), callback('payload.onSuccess')],
    failure: [
      dispatch(StoreActions.fetchLanguagesFailure, 'networkError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
});

/** Most store calls call back first and store then, so callbacks still see the previous list. */
const answerFirst = (success: Creator, failure: Creator) => ({
  mode: 'latest' as const,
  success: [callback('onSuccess', 'body'), dispatch(success, 'copy')],
  failure: [callback('onError', 'rawError'), dispatch(failure, 'rawError')],
});
/** These two store first; their callbacks are inside `params`. */
const storeFirst = (success: Creator, failure: Creator) => ({
  mode: 'latest' as const,
  success: [dispatch(success, 'copy'), callback('params.onSuccess', 'body')],
  failure: [dispatch(failure, 'rawError'), callback('params.onError', 'rawError')],
});

function* isUnfollowed(_refusal: unknown, run: Run<{ params: { storeName?: string } }>): Steps<boolean> {
  const { data } = yield* send(run, { record: ApiEndpoints.postStoreSubscriptionRead, lists: [''] });
  return data.every(({ name }: { name?: string }) => name !== run.request.params.storeName);
}

const storeCalls = defineCalls(StoreListActions, {
  getStoreList: {
    ...answerFirst(StoreListActions.getStoreListSuccess, StoreListActions.getStoreListFailure),
    record: ApiEndpoints.getStoreListApi,
    path: ({ request }) => request.params,
  },
  getStoreListFilter: {
    ...answerFirst(StoreListActions.getStoreListFilterSuccess, StoreListActions.getStoreListFilterFailure),
    record: ApiEndpoints.getStoreListFilterApi,
    lists: ['stores'],
    data: ({ request }) => storeListQuery(request.params),
  },
  getStoreDetail: {
    mode: 'latest',
    record: ApiEndpoints.getStoreDetailApi,
    path: ({ request: { params } }) =>
      params.storeName ? { type: 'name', store: params.storeName } : { type: 'code', store: params.storeCode },
    success: [
      callback('onSuccess', 'body'),
      // Screens that show the list then show this store only.
      dispatch(StoreListActions.getStoreListSuccess, ({ body }) => ({ stores: [body] })),
    ],
    failure: [callback('onError', 'rawError'), dispatch(StoreListActions.getStoreDetailFailure, 'rawError')],
  },
  getStoreListWithEntriesAvailability: {
    mode: 'latest',
    record: ApiEndpoints.getStoreListWithEntriesAvailabilityApi,
    data: ({ payload }) => ({ productCode: payload?.productCode }),
    success: [dispatch(StoreListActions.getStoreListWithEntriesAvailabilitySuccess, 'copy')],
    failure: [dispatch(StoreListActions.getStoreListWithEntriesAvailabilityFailure, 'rawError')],
  },
  getStoreByAddressLevel: {
    ...answerFirst(StoreListActions.getStoreByAddressLevelSuccess, StoreListActions.getStoreByAddressLevelFailure),
    record: ApiEndpoints.getStoreByAddressLevelApi,
    query: ({ request: { params } }) => ({
      addresslevel1: params?.addresslevel1 || undefined,
      addresslevel2: params?.addresslevel2 || undefined,
      addresslevel3: params?.addresslevel3 || undefined,
    }),
  },
  getStoreByPostalcode: {
    ...storeFirst(StoreListActions.getStoreByPostalcodeSuccess, StoreListActions.getStoreByPostalcodeFailure),
    record: ApiEndpoints.getStoreByAddressLevelApi,
    data({ request }) {
      const { onSuccess: _, onError: __, ...levels } = request.params ?? {};
      return levels;
    },
  },
  getFieldOptionPostalcode: {
    ...storeFirst(StoreListActions.getFieldOptionPostalcodeSuccess, StoreListActions.getFieldOptionPostalcodeFailure),
    record: ApiEndpoints.getFieldOptionPostalCodeApi,
    // Requested by region, or by the two levels of an address: districts of different cities may have the same name.
    path: ({ request: { params } }) => ({ field: params.payload.region ?? params.payload.addresslevel1 }),
    query: ({ request: { params } }) => ({ district: params.payload.addresslevel2 }),
  },
  postStoreSubscriptionAdd: {
    ...answerFirst(StoreListActions.postStoreSubscriptionAddSuccess, StoreListActions.postStoreSubscriptionAddFailure),
    record: ApiEndpoints.postStoreSubscriptionAdd,
    path: ({ request }) => ({ storeName: request.params.storeName }),
    data: {},
    afterLoss: { sendAgain: 'A member follows a store or not' },
  },
  postStoreSubscriptionRead: {
    ...answerFirst(
      StoreListActions.postStoreSubscriptionReadSuccess,
      StoreListActions.postStoreSubscriptionReadFailure,
    ),
    record: ApiEndpoints.postStoreSubscriptionRead,
  },
  deleteStoreSubscription: {
    ...answerFirst(StoreListActions.deleteStoreSubscriptionSuccess, StoreListActions.deleteStoreSubscriptionFailure),
    record: ApiEndpoints.deleteStoreSubscription,
    path: ({ request }) => ({ storeName: request.params.storeName }),
    afterLoss: { sendAgain: 'A member follows a store or not', isDone: isUnfollowed },
  },
});

export const StoreSaga = { ...marketCalls, ...storeCalls };
