import type { StoreListResponse, StoreRecord } from '@/records/store';

type Response = StoreListResponse | null | undefined;
type RegionResponse = { data?: Record<string, string[]> } | null | undefined;

/** What stands in for an answer that has not come. */
export const StoreListDefaults = {
  StoreList: { stores: [] as StoreRecord[], paginationData: { currentPage: 0, pageSize: 20 } },
  serviceList: [] as { name?: string }[],
  regionList: [] as string[],
};

const selectionEntries = (names: string[]) => names.map((name, id) => ({ id, value: name, display: name }));
const getStores = (response: Response): StoreRecord[] => response?.stores ?? [];

/** Read the answers of the store searches. */
export const StoreListSelectors = {
  getStores,
  getSearchedStores: getStores,
  getTotalPage: (response: Response): number => response?.pagination?.totalPages ?? 0,
  /** The page that a search begins with, and the size of its pages. */
  getCurrentPage: (): number => StoreListDefaults.StoreList.paginationData.currentPage,
  getPageSize: (): number => StoreListDefaults.StoreList.paginationData.pageSize,
  getStoreListResponse: (response: Response): StoreListResponse => response ?? StoreListDefaults.StoreList,
  getServiceList: (response: Response) =>
    selectionEntries((response ? (response.sorts ?? []) : StoreListDefaults.serviceList).map(({ name }) => name ?? '')),
  getStoreRegionListResponse: (response: RegionResponse) => (response ? response.data : StoreListDefaults.regionList),
  getStoreRegionSelectionList: (response: RegionResponse) =>
    selectionEntries(response ? Object.keys(response.data ?? {}) : StoreListDefaults.regionList),
};
