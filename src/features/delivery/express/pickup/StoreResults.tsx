import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { StoreLocatorCard, StoreMap, storeKey, useFurtherPages, type useStorePages } from '@/features/store-locator';
import type { StoreRecord } from '@/records/store';
import type { Coordinate } from '@/ui/map/region';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { SkeletonList } from '@/ui/states/Skeleton';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  pages: ReturnType<typeof useStorePages>;
  /** Those loaded stores that take express orders. */
  stores: StoreRecord[];
  chosen?: StoreRecord;
  position?: Coordinate;
  isMapView: boolean;
  onChoose(store: StoreRecord): void;
  /** Set while a search or a filter is active. */
  onShowAll?(): void;
}

/** The stores of the search, as cards or on the map. */
export function StoreResults({ pages, stores, chosen, position, isMapView, onChoose, onShowAll }: Props) {
  const { load, loadMore, hasMoreFailed } = pages;
  // The map has no end to scroll to, and neither has a page without a store that takes express orders.
  const needsMore = useFurtherPages(pages, isMapView || stores.length === 0);

  if (load.status === 'failed') return <LoadFailed hasPicture isFault={load.isFault} onRetry={load.reload} />;
  if (stores.length === 0) {
    if (load.status === 'loading' || needsMore) return <SkeletonList count={4} style={styles.padded} />;
    if (hasMoreFailed) return <LoadFailed hasPicture onRetry={loadMore} />;
    const button = onShowAll && { label: I18n.translate('express_delivery_button_allStores'), onPress: onShowAll };
    return <EmptyState text={I18n.translate('express_delivery_no_store_found')} button={button} />;
  }

  const shopper = { userLat: position?.latitude, userLng: position?.longitude, shouldSearchNearby: true };
  const key = chosen && storeKey(chosen);
  return isMapView ? (
    <StoreMap
      {...shopper}
      isStorePickUpPage
      storeList={stores}
      storeDetailData={stores.find((store) => storeKey(store) === key)}
      onMarkerPress={onChoose}
    />
  ) : (
    <StoreLocatorCard
      {...shopper}
      haveOption
      dataList={stores}
      selectedStore={key}
      clickAction={onChoose}
      optionClickAction={onChoose}
      loadMoreData={hasMoreFailed ? undefined : loadMore}
      isLoading={pages.isLoadingMore}
      footer={hasMoreFailed ? <LoadFailed onRetry={loadMore} /> : undefined}
    />
  );
}

const styles = StyleSheet.create({ padded: { padding: Spacing.base, gap: Spacing.base } });
