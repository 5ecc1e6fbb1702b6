import { useEffect, useReducer, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { I18n } from '@/config/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { useMouseDrag } from '@/ui/mouse-drag';
import { SkeletonTiles } from '@/ui/Skeleton';
import { TabsStrip } from '@/ui/TabsStrip';
import type { Navigator } from '../page-context';
import { askInsider, insiderTitle } from './insider-source';
import { askPersonal } from './personal-source';
import { StripTile, TILE_GAP, TILE_WIDTH } from './StripTile';
import { isRecommended, type StripConfig, tabsOf } from './strip-config';
import { PAGE_SIZE, TabLoader } from './tab-loader';

const { zeplinSize } = Theme;

interface Props {
  config?: StripConfig;
  navigation?: Navigator;
}

/** Every tab finds its products in its own way, when it is first chosen, and keeps them. */
function useTab(config: StripConfig, index: number): TabLoader {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const loaders = useRef<TabLoader[]>([]);
  const { queryString = '', sorting, isExclusiveForYou } = tabsOf(config)[index] ?? {};
  loaders.current[index] ??= new TabLoader(async () => {
    if (isRecommended(config)) return askInsider(config);
    if (isExclusiveForYou) return askPersonal();
    return { query: queryString, sort: sorting, pageSize: PAGE_SIZE };
  }, redraw);
  const loader = loaders.current[index];
  useEffect(() => loader.open(), [loader]);
  return loader;
}

/** Reports the products that a drag brought into view, each once. */
function useImpressions() {
  const seen = useRef(new Set<string | undefined>());
  return (x: number, { products, question }: TabLoader) => {
    const step = TILE_WIDTH + TILE_GAP;
    if (x <= 0 || x >= step * products.length) return;
    const fresh = products
      .slice(0, Math.floor((Theme.deviceWidth + x) / step))
      .filter((one) => !seen.current.has(one.code));
    if (fresh.length === 0) return;
    O2aiTracker.postO2aiProductImpression(fresh, question?.recommendation);
    for (const { code } of fresh) seen.current.add(code);
  };
}

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.width + contentOffset.x >= contentSize.width - 5;

function Row({ loader, config, isRanked }: { loader: TabLoader; config: StripConfig; isRanked: boolean }) {
  const list = useRef<FlatList<ProductWsDTO>>(null);
  const scroller = useRef<ScrollView | null>(null);
  const report = useImpressions();
  useEffect(() => {
    scroller.current = list.current?.getNativeScrollRef() as ScrollView | null;
  }, []);
  useMouseDrag(scroller, { axis: 'x' });
  return (
    <FlatList
      ref={list}
      horizontal
      data={loader.products}
      keyExtractor={(product, at) => `${at}-${product.code}`}
      renderItem={({ item, index }) => (
        <StripTile
          product={item}
          rank={isRanked ? index : undefined}
          recommendation={loader.question?.recommendation}
        />
      )}
      initialNumToRender={4}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => !config.isInsider && isAtEnd(nativeEvent) && loader.loadMore()}
      onScrollEndDrag={({ nativeEvent }) => report(nativeEvent.contentOffset.x, loader)}
      contentContainerStyle={[styles.tiles, { paddingHorizontal: zeplinSize(config.marginLeftRight ?? 16) }]}
    />
  );
}

const Note = ({ text, onRetry }: { text: string; onRetry?: () => void }) => (
  <View style={styles.note}>
    <CustomText style={styles.noteText}>{text}</CustomText>
    {onRetry && (
      <CustomTouchableOpacity onPress={onRetry} hitSlop={10}>
        <CustomText style={styles.retry}>{I18n.translate('shell_loadFailed_button_retry')}</CustomText>
      </CustomTouchableOpacity>
    )}
  </View>
);

/** Products in a row that runs off the screen, perhaps in tabs, with the way to all of them. */
export function HorizontalProductList({ config = {} }: Props) {
  const [selected, select] = useState(0);
  const tabs = tabsOf(config);
  const tab = tabs[selected];
  const loader = useTab(config, selected);
  const { status, products, question } = loader;
  // Nothing to recommend: no heading over an empty row.
  if (status === 'ready' && products.length === 0 && tabs.length < 2) return null;

  const title = isRecommended(config) ? insiderTitle(config) : (tab?.title ?? '');
  const openAll = () =>
    NavigationService.push('GeneralProductListPage', {
      fullQuery: question?.query,
      otherQuery: question?.sort ? { sort: question.sort } : {},
      title,
      limitProductNumber: question?.limit,
    });
  const inset = { paddingHorizontal: zeplinSize(config.marginLeftRight ?? 16) };
  return (
    <View style={[styles.strip, { paddingVertical: zeplinSize(config.marginUpDown ?? 6) }]}>
      <View style={[styles.heading, inset]}>
        {tabs.length > 1 ? (
          <TabsStrip titles={tabs.map((one) => one.title)} selected={selected} onSelect={select} style={styles.tabs} />
        ) : (
          <CustomText role="heading" numberOfLines={2} style={styles.title}>
            {title}
          </CustomText>
        )}
        <CustomTouchableOpacity
          role="link"
          aria-label={`${I18n.translate('category_view_all')}, ${title}`}
          hitSlop={10}
          disabled={products.length === 0}
          onPress={openAll}
          style={styles.all}
        >
          <CustomText style={styles.allText}>{I18n.translate('category_view_all')}</CustomText>
          <AppImage source={Images.mini_arrow()} style={styles.arrow} />
        </CustomTouchableOpacity>
      </View>
      {products.length > 0 && <Row key={selected} loader={loader} config={config} isRanked={Boolean(tab?.showCrown)} />}
      {products.length === 0 && status === 'loading' && <SkeletonTiles isStrip count={3} style={inset} />}
      {status === 'ready' && products.length === 0 && <Note text={I18n.translate('content_strip_empty')} />}
      {status === 'failed' && <Note text={I18n.translate('shell_loadFailed_title')} onRetry={() => loader.load()} />}
      {!config.isHiddenSeparator && <View style={styles.separator} />}
    </View>
  );
}

const { font12, font16 } = Typography.zeplin;
const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.white },
  heading: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(12), marginBottom: zeplinSize(10) },
  title: { flex: 1, fontSize: font16, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  tabs: { flex: 1 },
  all: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(2) },
  allText: { fontSize: font12, color: Colors.purpleBlue },
  arrow: { width: zeplinSize(12), height: zeplinSize(12) },
  tiles: { gap: TILE_GAP },
  note: { minHeight: zeplinSize(80), alignItems: 'center', justifyContent: 'center', gap: zeplinSize(8) },
  noteText: { fontSize: font12, color: Colors.warmGrey },
  retry: { fontSize: font12, fontFamily: Typography.fontFamily.medium, color: Colors.purpleBlue },
  separator: { height: 1, marginTop: zeplinSize(12), backgroundColor: Colors.lineGrey },
});
