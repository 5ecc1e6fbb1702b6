import type { StoreRecord } from '@/records/store';

/** Used in place of an answer that has not arrived. */
export const StoreListDefaults = {
  StoreList: { stores: [] as StoreRecord[], paginationData: { currentPage: 0, pageSize: 20 } },
  serviceList: [] as { name?: string }[],
  regionList: [] as string[],
};
