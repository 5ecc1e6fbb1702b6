import type { StoreFilter, StoreListResponse, StoreRecord } from '@/records/store';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, NoPayload } from '../request-types';

type AboutStore = [params: { storeName?: string }, ...Callbacks<unknown, unknown>];

type Load<Params, Result = unknown> = [params: Params, ...Callbacks<Result, unknown>];
/** These two requests have their callbacks inside `params`. */
interface Answers {
  onSuccess?: (result: unknown) => void;
  onError?: (error: unknown) => void;
}

export type StoreListRequests = {
  getStoreList: Load<
    Record<'accuracy' | 'currentPage' | 'pageSize' | 'radius', number> & Record<'fields' | 'sort', string>
  >;
  getStoreDetail: Load<{ storeName?: string; storeCode?: string }, StoreRecord>;
  getStoreByAddressLevel: Load<Partial<Record<'addresslevel1' | 'addresslevel2' | 'addresslevel3', string>>>;
  getStoreByPostalcode: [params?: { postalCode?: string } & Answers];
  getFieldOptionPostalcode: [
    params: { payload: { region?: string; addresslevel1?: string; addresslevel2?: string } } & Answers,
  ];
  getStoreListFilter: [params: StoreFilter, ...Callbacks<StoreListResponse, unknown>];
  getStoreListWithEntriesAvailability: [payload: { productCode: string }];
  /** Loads the stores that the member follows. */
  postStoreSubscriptionRead: [params: NoPayload, ...Callbacks<StoreRecord[], unknown>];
  postStoreSubscriptionAdd: AboutStore;
  deleteStoreSubscription: AboutStore;
};

export const { ActionTypes, Actions: StoreListActions } = createActions({
  ...triplet('getStoreList', ['params', 'onSuccess', 'onError']),
  ...triplet('getStoreListFilter', ['params', 'onSuccess', 'onError']),
  ...triplet('getStoreDetail', ['params', 'onSuccess', 'onError']),
  ...triplet('getStoreListWithEntriesAvailability', ['payload'], ['payload']),
  ...triplet('getStoreByAddressLevel', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postStoreSubscriptionAdd', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postStoreSubscriptionRead', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('deleteStoreSubscription', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getStoreByPostalcode', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getFieldOptionPostalcode', ['params', 'onSuccess', 'onError'], ['payload']),
}).typed<StoreListRequests>();
