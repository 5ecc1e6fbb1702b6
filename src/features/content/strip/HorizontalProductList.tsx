import { useDeferredValue, useEffect, useReducer, useRef, useState } from 'react';
import { type NativeScrollEvent, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Impressions } from '@/flows/recommended-products';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { useRetryOnReconnect } from '@/ui/states/use-retry-on-reconnect';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { FadingEdge } from '../pieces/FadingEdge';
import { fetchInsiderProducts, insiderTitle } from './insider-source';
import { fetchPersonalProducts } from './personal-source';
import { StripTile, TILE_GAP, TILE_HEIGHT, TILE_WIDTH } from './StripTile';
import { isRecommended, type StripConfig, tabsOf } from './strip-config';
import { PAGE_SIZE, TabLoader } from './tab-loader';

const { zeplinSize } = Theme;

interface Props {
  config?: StripConfig;
}

/** Every tab loads its products when it is first chosen, and keeps them. */
function useTab(config: StripConfig, index: number): TabLoader {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const loaders = useRef<TabLoader[]>([]);
  const { queryString = '', sorting, isExclusiveForYou } = tabsOf(config)[index] ?? {};
  loaders.current[index] ??= new TabLoader(async () => {
    if (isRecommended(config)) return fetchInsiderProducts(config);
    // An empty search would find the whole shop.
    if (!config.itemList?.length) return undefined;
    const question = isExclusiveForYou ? await fetchPersonalProducts() : { query: queryString, pageSize: PAGE_SIZE };
    return question && { ...question, sort: sorting };
  }, redraw);
  const loader = loaders.current[index];
  useEffect(() => loader.open(), [loader]);
  return loader;
}

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.width + contentOffset.x >= contentSize.width - 5;

interface RowProps {
  loader: TabLoader;
  config: StripConfig;
  isRanked: boolean;
  impressions: Impressions;
}

function Row({ loader, config, isRanked, impressions }: RowProps) {
  const { products, question: { recommendation } = {} } = loader;
  // The visible tiles render first. A `FlatList` would do the same, but add 14 kB to the browser's start.
  const shown = useDeferredValue(products, products.slice(0, 3));
  return (
    <SideScroll
      // With more, Android may leave out the last event, which tells that the end is reached.
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => !config.isInsider && isAtEnd(nativeEvent) && loader.loadMore()}
      onDragEnd={(offset) => impressions.report(offset, TILE_WIDTH + TILE_GAP, products, recommendation)}
      contentContainerStyle={[styles.tiles, { paddingHorizontal: zeplinSize(config.marginLeftRight ?? 16) }]}
    >
      {shown.map((product, at) => (
        <StripTile
          // biome-ignore lint/suspicious/noArrayIndexKey: a product may stand in a strip twice
          key={`${at}-${product.code}`}
          product={product}
          rank={isRanked ? at : undefined}
          recommendation={recommendation}
        />
      ))}
    </SideScroll>
  );
}

function Note({ text, onRetry }: { text: string; onRetry?: () => void }) {
  useRetryOnReconnect(onRetry);
  return (
    <View style={styles.note}>
      <CustomText style={styles.noteText}>{text}</CustomText>
      {onRetry && (
        <CustomTouchableOpacity onPress={onRetry} hitSlop={10}>
          <CustomText style={styles.retry}>{I18n.translate('shell_loadFailed_button_retry')}</CustomText>
        </CustomTouchableOpacity>
      )}
    </View>
  );
}

/** A horizontally scrolling row of products, optionally in tabs, with a link to all of them. */
export function HorizontalProductList({ config = {} }: Props) {
  const [selected, select] = useState(0);
  const [impressions] = useState(() => new Impressions());
  const tabs = tabsOf(config);
  const tab = tabs[selected];
  const loader = useTab(config, selected);
  const { status, products, question } = loader;
  const title = isRecommended(config) ? insiderTitle(config) : (tab?.title ?? '');
  const openAll = () =>
    NavigationService.push('GeneralProductListPage', {
      fullQuery: question?.query,
      otherQuery: question?.sort ? { sort: question.sort } : {},
      title,
      limitProductNumber: question?.limit,
    });
  const side = zeplinSize(config.marginLeftRight ?? 16);
  const inset = { paddingHorizontal: side };
  const all = <ViewAllLink of={title} isDisabled={products.length === 0} onPress={openAll} />;
  return (
    // Nothing to recommend: no heading over an empty row.
    <SteadyPlace isEmpty={status === 'ready' && products.length === 0 && tabs.length < 2}>
      <View style={[styles.strip, { paddingVertical: zeplinSize(config.marginUpDown ?? 6) }]}>
        {tabs.length > 1 ? (
          <View style={[styles.tabRow, { paddingRight: side }]}>
            <TabsStrip
              titles={tabs.map((one) => one.title)}
              selected={selected}
              onSelect={select}
              style={styles.tabs}
            />
            <View style={styles.afterTabs}>
              <FadingEdge ground={Colors.white} />
              {all}
            </View>
          </View>
        ) : (
          <SectionHeading title={title} style={[styles.heading, inset]}>
            {all}
          </SectionHeading>
        )}
        {/* The height is the same with and without products, so that the page below does not move when they load. */}
        <View style={styles.body}>
          {products.length > 0 && (
            <Row
              key={selected}
              loader={loader}
              config={config}
              isRanked={Boolean(tab?.showCrown)}
              impressions={impressions}
            />
          )}
          {status === 'loading' && <SkeletonTiles isStrip count={3} width={TILE_WIDTH} style={inset} />}
          {status === 'ready' && products.length === 0 && <Note text={I18n.translate('content_strip_empty')} />}
          {status === 'failed' && <Note text={I18n.translate('plp_failed_title')} onRetry={() => loader.load()} />}
        </View>
        {!config.isHiddenSeparator && <View style={styles.separator} />}
      </View>
    </SteadyPlace>
  );
}

const { font12 } = Typography.zeplin;
const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.white },
  heading: { minHeight: zeplinSize(32) },
  tabRow: { flexDirection: 'row' },
  afterTabs: { justifyContent: 'center', paddingLeft: zeplinSize(8) },
  tabs: { flexGrow: 1, flexBasis: 0 },
  body: { minHeight: TILE_HEIGHT, marginTop: zeplinSize(10) },
  tiles: { gap: TILE_GAP },
  note: { height: TILE_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: zeplinSize(8) },
  noteText: { fontSize: font12, color: Colors.warmGrey },
  retry: { fontSize: font12, fontFamily: Typography.fontFamily.medium, color: Colors.purpleBlue },
  separator: { height: 1, marginTop: zeplinSize(12), backgroundColor: Colors.lineGrey },
});
