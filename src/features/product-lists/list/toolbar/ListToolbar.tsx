import { StyleSheet } from 'react-native';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { Spacing } from '@/ui/tokens/design-tokens';
import { isTagPage } from '../paging/list-request';
import type { ListState } from '../paging/list-state';
import type { PagedList } from '../paging/use-product-paging';
import type { ProductListProps } from '../product-list-props';
import type { Panel } from './FilterAndSort';
import { ProductListFilterBar } from './ProductListFilterBar';
import { prepareFilter } from './refinement';

/** The current products can be filtered by something that does not define the list already. */
const canFilter = ({ facets = [] }: NonNullable<ListState['apiData']>) =>
  facets.length > 1 || (facets[0] !== undefined && facets[0].code !== 'category');

function countOf(list: ProductListProps, state: ListState): number | undefined {
  if (isTagPage(list)) return state.serviceTotal;
  const counts = [
    state.isFiltered || state.keyword ? undefined : list.totalItem,
    state.apiData?.pagination?.totalResults,
    state.products?.length,
  ];
  return counts.find(Boolean) ?? 0;
}

/** The shop's own order only has a name for searches. */
function sortNameOf({ isFromSearch }: ProductListProps, { sortData }: ListState): string {
  const sort = PlpUtils.getSelectedSort(sortData);
  return sort?.code === 'mostRelevant' && !isFromSearch ? '' : (sort?.name ?? '');
}

export interface LayoutSwitch {
  /** One product a line. */
  isRow: boolean;
  onSwitchLayout: () => void;
}

interface Props extends PagedList, LayoutSwitch {
  onOpenPanel: (panel: Panel) => void;
}

/** How many products a search has found; opens the panels that sort and filter them. */
export function ListToolbar({ list, state, paging, isRow, onSwitchLayout, onOpenPanel }: Props) {
  // Without products there is nothing to sort.
  const hasOrder = Boolean(state.products?.length);
  // A filter that leaves no products must stay accessible.
  const hasFilter = state.apiData && (state.isFiltered || canFilter(state.apiData));
  return (
    <ProductListFilterBar
      itemCount={countOf(list, state)}
      hideFilter={isTagPage(list) || !hasFilter}
      isLoading={!state.products || (state.isLoading && !hasOrder)}
      isFiltered={state.isFiltered}
      sortName={sortNameOf(list, state)}
      isRow={isRow}
      showRowColumnBtn={hasOrder && list.showRowColumnBtn}
      isShowSort={hasOrder && state.sortData.length > 0 && list.isShowSort}
      isShowFilter={list.isShowFilter}
      showTolvaryOnlyBtn={false}
      onSortingButtonPressed={() => onOpenPanel('sort')}
      onFilterButtonPressed={() => prepareFilter(paging, () => onOpenPanel('filter'))}
      onRowColumnButtonPressed={onSwitchLayout}
      style={list.radiusFilter && styles.rounded}
    />
  );
}

const styles = StyleSheet.create({
  rounded: { borderTopLeftRadius: Spacing.rounded.base, borderTopRightRadius: Spacing.rounded.base },
});
