import type { StoreListResponse, StoreRecord } from '@/records/store';
import { StoreListDefaults } from './store-list-defaults';

type Response = StoreListResponse | null | undefined;
/** The districts by their region. */
type RegionResponse = { data?: Record<string, string[]> } | null | undefined;

const selectionEntries = <Value>(values: Value[]) => values.map((value, id) => ({ id, value, display: value }));

const getStores = (response: Response): StoreRecord[] => response?.stores ?? [];

/** Read the answers of the store searches, which may be missing. */
export const StoreListSelectors = {
  getStores,
  getTotalPage: (response: Response): number => response?.pagination?.totalPages ?? 0,

  // No screen uses these yet.
  getSearchedStores: getStores,
  /** The page that a search begins with, and the size of its pages, whatever the answer. */
  getCurrentPage: (_response?: Response): number => StoreListDefaults.StoreList.paginationData.currentPage,
  getPageSize: (_response?: Response): number => StoreListDefaults.StoreList.paginationData.pageSize,
  getStoreListResponse: (response: Response): StoreListResponse => response ?? StoreListDefaults.StoreList,
  getServiceList: (response: Response) =>
    selectionEntries((response ? (response.sorts ?? []) : StoreListDefaults.serviceList).map(({ name }) => name)),
  getStoreRegionListResponse: (response: RegionResponse) => (response ? response.data : StoreListDefaults.regionList),
  getStoreRegionSelectionList: (response: RegionResponse) =>
    selectionEntries(response ? Object.keys(response.data ?? {}) : StoreListDefaults.regionList),
};
