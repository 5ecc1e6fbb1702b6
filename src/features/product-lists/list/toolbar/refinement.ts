import type { PriceBounds } from '@/features/product-filters';
import type { ProductSearchResult, SortOption } from '@/records/product';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';
import { isPersonal, nextRequest } from '../paging/list-request';
import type { ProductPaging } from '../paging/product-paging';

// What a chosen sort order or filter does to a list.

/** The query with the chosen sort in its second field. */
function withSort(query: string | undefined, sortData: SortOption[]): string | undefined {
  const [words, , ...filters] = query?.split(':') ?? [];
  return words === undefined
    ? undefined
    : [words, PlpUtils.getSelectedSort(sortData)?.code ?? '', ...filters].join(':');
}

export function sortBy(paging: ProductPaging, sortData: SortOption[]): void {
  const currentQuery = withSort(paging.getState().currentQuery, sortData);
  paging.restart({ sortData, currentQuery }, currentQuery !== undefined);
}

/** The filter panel filters the list's last answer. That of a personal list contains one page, so it gets all of them. */
export function prepareFilter(paging: ProductPaging, open: () => void): void {
  const [props, state] = [paging.getProps(), paging.getState()];
  const hasPages = isPersonal(props, state) && state.personalPages.length > 1;
  const request = hasPages && nextRequest(props, { ...state, apiData: undefined });
  if (!request) {
    open();
    return;
  }
  const onSuccess = paging.ifCurrent((apiData: ProductSearchResult) => {
    paging.update({ apiData, firstTimeData: apiData });
    open();
  });
  // The panel shows no products, so no sponsored ones are requested.
  const search = { ...request, pageId: undefined, eventType: undefined };
  dispatch(productSearch({ ...search, showsOverlay: true, onSuccess, onFailure: paging.ifCurrent(open) }));
}

/** Shows the filter panel's result. When it has not searched, the products stay. */
export function applyFilter(
  paging: ProductPaging,
  answer: ProductSearchResult | undefined,
  filter: { isFiltered: boolean; currentPrice?: PriceBounds | null; isHomeDelivery: boolean },
): void {
  const state = paging.getState();
  // In that case the panel returns the list's own last page, and a list cannot begin with a later one.
  if (!answer || answer === state.apiData || answer.pagination?.currentPage) {
    paging.update(filter);
    return;
  }
  // Without its filter a personal list shows all its pages again, which are not in the panel's first answer.
  if (isPersonal(paging.getProps(), { ...state, ...filter }) && state.servicePage > 1) {
    paging.restart(filter);
    return;
  }
  // All filters were cleared, and the first answer is older than the chosen sort order.
  const query = answer.currentQuery?.query?.value;
  const currentQuery = withSort(query, state.sortData);
  if (answer === state.firstTimeData && state.sortData.length > 0 && currentQuery !== query) {
    paging.restart({ ...filter, currentQuery }, true);
    return;
  }
  paging.continueFrom(answer, filter);
}
