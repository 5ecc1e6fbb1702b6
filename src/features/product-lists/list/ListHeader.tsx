import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { CategoryTagHorizontalScrollView } from '../grid-items/CategoryTagHorizontalScrollView';
import type { ProductListFilterBarProps, ProductListOrigin } from '../types';
import { CategoryKeywords } from './CategoryKeywords';
import { FeaturedBanner } from './FeaturedBanner';
import { hasTags, isTagPage } from './list-request';
import type { ListState } from './list-state';
import { ProductListFilterBar } from './ProductListFilterBar';
import type { ProductListProps } from './product-list-props';

interface Presses
  extends Required<
    Pick<ProductListFilterBarProps, 'onSortingButtonPressed' | 'onFilterButtonPressed' | 'onRowColumnButtonPressed'>
  > {
  onTag: (index: number) => void;
  onKeyword: (keyword: NonNullable<ListState['keyword']>, codes: string[]) => void;
  onAd: Parameters<typeof FeaturedBanner>[0]['onPressItem'];
}

interface Props {
  list: ProductListProps;
  /** What tiles report about the list. */
  origin: ProductListOrigin;
  state: ListState;
  isRow: boolean;
  presses: Presses;
  onFirstViewLayout: (event: LayoutChangeEvent) => void;
}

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

function Toolbar({ list, state, isRow, presses }: Props) {
  const isHosted = list.isAlgoliaSearch;
  // Without products there is nothing to sort.
  const hasOrder = Boolean(state.products?.length);
  // A filter that leaves no products must stay accessible.
  const hasFilter = state.apiData && (state.isFiltered || canFilter(state.apiData));
  return (
    <View style={[styles.toolbar, list.radiusFilter && styles.rounded]}>
      <ProductListFilterBar
        itemCount={countOf(list, state)}
        hitCount={list.hitCount}
        hideFilter={!isHosted && (isTagPage(list) || !hasFilter)}
        isLoading={!state.products || (state.isLoading && !hasOrder)}
        isFiltered={isHosted ? list.isFiltered : state.isFiltered}
        sortName={isHosted ? list.sortName : sortNameOf(list, state)}
        isRow={isRow}
        showRowColumnBtn={hasOrder && list.showRowColumnBtn}
        isShowSort={hasOrder && (isHosted || state.sortData.length > 0) && list.isShowSort}
        isShowFilter={list.isShowFilter}
        showTolvaryOnlyBtn={false}
        onSortingButtonPressed={list.onSortingClick ?? presses.onSortingButtonPressed}
        onFilterButtonPressed={list.onFilterClick ?? presses.onFilterButtonPressed}
        onRowColumnButtonPressed={presses.onRowColumnButtonPressed}
      />
    </View>
  );
}

/** The content above the products, which scrolls with them. */
export function ListHeader(props: Props) {
  const { list, origin, state, presses } = props;
  const hasNothing = state.hasFailed && !state.products?.length;
  const toolbar = list.showFilterBar && !hasNothing && <Toolbar {...props} />;
  const isWithTags =
    (isTagPage(list) || hasTags(list)) && state.relatedKeywords.length + state.selectedKeywords.length > 0;
  const tags = isWithTags && (
    <CategoryTagHorizontalScrollView
      data={state.relatedKeywords}
      selectedData={state.selectedKeywords}
      onTabBtnClick={presses.onTag}
    />
  );
  return (
    <>
      {list.couponHeader}
      {list.customHeader}
      {list.awooNununiRelatedKeywordStyle === 'above' ? (
        <>
          {tags}
          {toolbar}
        </>
      ) : (
        <>
          {toolbar}
          {tags}
          {!list.showFilterBar && <View style={styles.gap} />}
          {list.relatedKeywords && (
            <CategoryKeywords relatedKeywords={list.relatedKeywords} onFound={presses.onKeyword} />
          )}
        </>
      )}
      {list.customFirstView && <View onLayout={props.onFirstViewLayout}>{list.customFirstView}</View>}
      {list.showAds && <FeaturedBanner products={state.fsProducts} origin={origin} onPressItem={presses.onAd} />}
    </>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  toolbar: { paddingHorizontal: zeplinSize(16), paddingBottom: zeplinSize(4), backgroundColor: Colors.white },
  rounded: { borderTopLeftRadius: Spacing.rounded.base, borderTopRightRadius: Spacing.rounded.base },
  gap: { height: 30, backgroundColor: Colors.white },
});
