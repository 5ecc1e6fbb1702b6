import { NavigationContext } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { Fragment, useCallback, useContext, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { useBottomInset } from '@/ui/layout/use-insets';
import { lazyComponent } from '@/ui/states/lazy-component';
import type { ProductListOrigin, TileProduct } from '../types';
import type { Panel } from './FilterAndSort';
import { useFlight } from './FlyingProduct';
import { ListHeader } from './ListHeader';
import { inLines, type Line, ListLine } from './ListLine';
import { NextPage, NoProducts } from './ListNotice';
import { productViews, reportProductOpened } from './list-events';
import { ListLoader } from './list-loader';
import { listName } from './list-name';
import { isTagPage } from './list-request';
import type { ProductListProps } from './product-list-props';
import { tabOrderOfList } from './tab-order';
import { reportTagPressed } from './tag-page';
import { useListPlace } from './use-list-place';
import { useRefresh } from './use-refresh';

// Loaded when a panel is first opened: the home contains a list too, and must stay light.
const FilterAndSort = lazyComponent(() => import('./FilterAndSort'));

/** By index: a sponsored product may be in the list a second time. */
const keyOf = (_: Line, place: number) => String(place);

/**
 * The products of a search, a category, a brand, a promotion, or those that the parent passes: two or one on a line,
 * with a toolbar to sort and filter. It fills its parent and scrolls; the parent's content above and below scrolls with
 * it.
 */
export function ProductList(props: ProductListProps) {
  const { onRef, onPressItem, isAlgoliaSearch } = props;
  const [loader] = useState(() => new ListLoader(props));
  const state = useSyncExternalStore(loader.subscribe, loader.getState);
  const [isRow, setIsRow] = useState(Boolean(props.isRow));
  const [panel, setPanel] = useState<Panel>();
  const frame = useRef<View>(null);
  const list = useRef<FlashListRef<Line>>(null);
  const navigation = useContext(NavigationContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useEffect(() => {
    onRef?.({ scrollToTop: () => list.current?.scrollToTop({ animated: true }) });
    loader.open();
    return () => loader.close();
  }, [loader]);
  const showAs = useCallback((asRows: boolean) => {
    // Otherwise the tiles would keep their heights from the other layout.
    list.current?.clearLayoutCacheOnUpdate();
    setIsRow(asRows);
  }, []);
  useEffect(() => showAs(Boolean(props.isRow)), [props.isRow, showAs]);
  useEffect(() => navigation?.addListener('focus', () => loader.wake()), [navigation, loader]);
  const { offset, onContentSizeChange, onFirstViewLayout } = useListPlace(loader, props, state, list);
  const { refreshing, refresh } = useRefresh(props.onRefresh ?? loader.reload);

  const { item_list_id: prevPageId, item_list_name: prevPageTitle } = listName(props);
  const { isFromSearch, isCategory, isFromHomePage, productFeature } = props;
  const sourceKeyword = state.keyword ?? props.sourceKeyword;
  const origin = useMemo(
    (): ProductListOrigin => ({
      ...{ isFromSearch, isCategory, isFromHomePage, productFeature },
      ...{ sourceKeyword, prevPageId, prevPageTitle },
    }),
    [isFromSearch, isCategory, isFromHomePage, productFeature, sourceKeyword, prevPageId, prevPageTitle],
  );

  const { products, isLoading } = state;
  const hasLead = Boolean(props.otherCategory?.length);
  const hasInsert = Boolean(props.hotBrands?.length);
  const lines = useMemo(() => {
    const shown = isLoading && !products?.length ? undefined : products;
    return inLines(PlpUtils.getPLPDisplayList(shown, { hasLead, hasInsert }), isRow);
  }, [products, isLoading, hasLead, hasInsert, isRow]);

  const openItem = useCallback(
    (product: TileProduct, index: number) => {
      onPressItem?.(product, index);
      // Parents with hosted hits report them themselves.
      if (!isAlgoliaSearch) reportProductOpened(props, product, index + 1, loader.getState().apiData);
    },
    [props, onPressItem, isAlgoliaSearch, loader],
  );
  const { fly, flying } = useFlight(frame, props.addToCartAnimation);
  const renderLine = useCallback(
    ({ item, index }: { item: Line; index: number }) => (
      <ListLine
        line={item}
        place={index}
        isRow={isRow}
        list={props}
        origin={origin}
        onPressItem={openItem}
        onFlight={fly}
      />
    ),
    [isRow, props, origin, openItem, fly],
  );

  const [reportViews] = useState(productViews);
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: { item: Line }[] }) => {
      const cells = viewableItems.flatMap(({ item }) => item);
      const seen = cells.flatMap((cell) => (cell.kind === 'productCell' ? cell.product : []));
      reportViews(seen as ProductWsDTO[], sourceKeyword);
    },
    [reportViews, sourceKeyword],
  );
  const onEndReached = () => {
    // In a browser a covered list has no height, so it is always at its end.
    if (navigation?.isFocused() !== false) loader.loadMore();
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    props.onScrollSmartRecommendationSection?.(offset.current);
    props.onScrollOffset?.(offset.current);
  };

  const chooseTag = (index: number) => {
    const tag = state.relatedKeywords[index] ?? '';
    const words = tag.split(' ');
    reportTagPressed(props, words);
    if (isTagPage(props)) loader.showTags(words);
    else NavigationService.push('GeneralProductListPage', { nununiSelectedTag: tag, isAwooNununi: true });
  };
  const header = (
    <ListHeader
      list={props}
      origin={origin}
      state={state}
      isRow={isRow}
      onFirstViewLayout={onFirstViewLayout}
      presses={{
        onSortingButtonPressed: () => setPanel('sort'),
        onFilterButtonPressed: () => loader.prepareFilter(() => setPanel('filter')),
        onRowColumnButtonPressed: () => showAs(!isRow),
        onTag: chooseTag,
        onKeyword: (keyword, codes) => {
          props.onRelatedKeywordClick?.(keyword);
          loader.showKeyword(keyword, codes);
        },
        onAd: (product) => openItem(product, 0),
      }}
    />
  );
  const { bottomPadding = 0, handleIPhoneXPaddingBottom } = props;
  const inset = useBottomInset();
  const paddingBottom = bottomPadding + (handleIPhoneXPaddingBottom ? inset : 0);
  const isPlain = props.scrollEnabled === false;
  const footer = (
    <View style={{ paddingBottom }}>
      <NextPage state={state} onRetry={loader.retry} onMore={isPlain ? loader.loadMore : undefined} />
      {props.customFooter}
    </View>
  );

  const empty = props.isDisableCallAPI ? null : <NoProducts state={state} onRetry={loader.retry} />;

  const filterAndSort = panel && (
    <FilterAndSort panel={panel} list={props} state={state} loader={loader} onClose={() => setPanel(undefined)} />
  );
  if (isPlain) {
    return (
      <View ref={frame} style={props.style}>
        {header}
        {lines.map((item, place) => (
          <Fragment key={keyOf(item, place)}>{renderLine({ item, index: place })}</Fragment>
        ))}
        {lines.length === 0 && empty}
        {footer}
        {filterAndSort}
      </View>
    );
  }
  return (
    <View ref={frame} style={styles.frame}>
      {/* A flying product moves beyond the list's own area. */}
      <View style={[styles.frame, props.style]} {...tabOrderOfList}>
        <FlashList
          data={lines}
          renderItem={renderLine}
          keyExtractor={keyOf}
          ref={list}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
          ListEmptyComponent={empty}
          maintainVisibleContentPosition={{ disabled: true }}
          onEndReached={onEndReached}
          onEndReachedThreshold={1}
          onViewableItemsChanged={onViewableItemsChanged}
          onScroll={onScroll}
          onContentSizeChange={onContentSizeChange}
          onRefresh={props.onRefresh && refresh}
          refreshing={refreshing}
          showsVerticalScrollIndicator={!props.shouldHideScrollBar}
        />
      </View>
      {flying}
      {filterAndSort}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
