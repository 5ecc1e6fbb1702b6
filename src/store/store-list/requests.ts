import type { StoreFilter, StoreListResponse, StoreRecord } from '@/records/store';
import type { Callbacks, NoPayload } from '../request-types';

type AboutStore = [params: { storeName?: string }, ...Callbacks<unknown, unknown>];

export type StoreListRequests = {
  getStoreListFilter: [params: StoreFilter, ...Callbacks<StoreListResponse, unknown>];
  getStoreListWithEntriesAvailability: [payload: { productCode: string }];
  /** Loads the stores that the member follows. */
  postStoreSubscriptionRead: [params: NoPayload, ...Callbacks<StoreRecord[], unknown>];
  postStoreSubscriptionAdd: AboutStore;
  deleteStoreSubscription: AboutStore;
};
