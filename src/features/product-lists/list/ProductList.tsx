import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useBottomInset } from '@/ui/layout/use-insets';
import { lazyComponent } from '@/ui/states/lazy-component';
import type { TileProduct } from '../types';
import { FeaturedBanner } from './FeaturedBanner';
import { ProductGrid, type ProductListHandle } from './grid/ProductGrid';
import { ListHeader } from './ListHeader';
import { NextPage, NoProducts } from './ListNotice';
import { useProductPaging } from './paging/use-product-paging';
import type { ProductListProps } from './product-list-props';
import type { Panel } from './toolbar/FilterAndSort';
import { ListToolbar } from './toolbar/ListToolbar';
import { useListReports } from './use-list-reports';
import { useRefresh } from './use-refresh';

// Loaded when a panel is first opened: the home contains a list too, and must stay light.
const FilterAndSort = lazyComponent(() => import('./toolbar/FilterAndSort'));

/**
 * The products of a search, a category, a brand, a promotion, or those that the parent passes. `paging/` loads them,
 * `grid/` draws them, `toolbar/` sorts and filters them.
 */
export function ProductList(props: ProductListProps) {
  const { customFirstView, showAds, scrollEnabled } = props;
  const paged = useProductPaging(props);
  const { state, paging } = paged;
  const { products, isLoading, fsProducts } = state;
  const { refreshing, refresh } = useRefresh(props.onRefresh ?? paging.reload);

  const grid = useRef<ProductListHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useEffect(() => {
    props.onRef?.({ scrollToTop: () => grid.current?.scrollToTop() });
  }, []);

  const sourceKeyword = state.keyword ?? props.sourceKeyword;
  const { origin, onProductsSeen, onPressItem } = useListReports({ ...props, sourceKeyword }, state.apiData);
  const open = (product: TileProduct, index: number) => {
    props.onPressItem?.(product, index);
    onPressItem(product, index);
  };

  const [isRow, setIsRow] = useState(Boolean(props.isRow));
  useEffect(() => setIsRow(Boolean(props.isRow)), [props.isRow]);
  const [panel, setPanel] = useState<Panel>();
  const hasNothing = state.hasFailed && !products?.length;
  const toolbar = props.showFilterBar && !hasNothing && (
    <ListToolbar {...paged} isRow={isRow} onSwitchLayout={() => setIsRow(!isRow)} onOpenPanel={setPanel} />
  );

  const { bottomPadding = 0, handleIPhoneXPaddingBottom, customFooter } = props;
  const inset = useBottomInset();
  const footer = (
    <View style={{ paddingBottom: bottomPadding + (handleIPhoneXPaddingBottom ? inset : 0) }}>
      <NextPage state={state} onRetry={paging.retry} onMore={scrollEnabled === false ? paging.loadMore : undefined} />
      {customFooter}
    </View>
  );
  return (
    <>
      <ProductGrid
        ref={grid}
        products={isLoading && !products?.length ? undefined : products}
        search={state.search}
        isRow={isRow}
        origin={origin}
        header={<ListHeader {...paged} toolbar={toolbar} />}
        firstView={
          <>
            {customFirstView}
            {showAds && (
              <FeaturedBanner products={fsProducts} origin={origin} onPressItem={(product) => open(product, 0)} />
            )}
          </>
        }
        footer={footer}
        empty={props.isDisableCallAPI ? undefined : <NoProducts {...paged} />}
        hotBrands={props.hotBrands}
        otherCategory={props.otherCategory}
        addToCartAnimation={props.addToCartAnimation}
        scrollEnabled={scrollEnabled}
        shouldHideScrollBar={props.shouldHideScrollBar}
        style={props.style}
        refreshing={refreshing}
        onRefresh={props.onRefresh && refresh}
        onEndReached={paging.loadMore}
        onScrollOffset={(offset) => {
          props.onScrollSmartRecommendationSection?.(offset);
          props.onScrollOffset?.(offset);
        }}
        onProductsSeen={onProductsSeen}
        onPressItem={open}
        onAddToCart={props.onAddToCart}
        onAddToWishList={props.onAddToWishList}
        onOtherCategoryClick={props.onOtherCategoryClick}
      />
      {/* Outside the grid: a scrolling view would take the first press after its text field was used. */}
      {panel && <FilterAndSort {...paged} panel={panel} onClose={() => setPanel(undefined)} />}
    </>
  );
}
