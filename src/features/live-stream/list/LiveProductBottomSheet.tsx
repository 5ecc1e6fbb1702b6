import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Product } from '@/features/product-lists';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { searchProducts } from '../requests';

const TILE_WIDTH = Math.floor((Theme.deviceWidth - 2 * Spacing.base - Spacing.small) / 2);

/** The products of a video, as the shop's own tiles. Render it for as long as it is open. */
export function LiveProductBottomSheet({ query, closeSheet }: { query: string; closeSheet: () => void }) {
  const { status, data: productList, reload } = useLoad(() => searchProducts(query), query);
  return (
    <ModalSheet isOpen title={I18n.translate('live_stream_label_products')} height="80%" onClose={closeSheet}>
      {status === 'loading' && <SkeletonTiles />}
      {status === 'failed' && <LoadFailed onRetry={reload} />}
      {productList?.length === 0 && <EmptyState />}
      <View style={styles.grid}>
        {productList?.map((product, index) => (
          <Product key={product.code} productData={product} index={index} width={TILE_WIDTH} />
        ))}
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.small } });
