import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { LiveVideo } from '@/records/live-stream';
import { ProductUtils } from '@/rules/product/product-utils';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { loadShopItems, productQueryOf, searchProducts } from '../requests';
import type { LiveSession } from './live-streaming';
import { StreamProduct } from './StreamProduct';

const normalizedCode = (code?: string | null) => (code ?? '').toLowerCase().replace('bp_', '');

/** Prices depend on the market, so they come from the shop. */
async function loadOffers(videoId: string) {
  const items = await loadShopItems(videoId);
  const products = await searchProducts(productQueryOf(items));
  return items.map((item) => ({
    item,
    product: products.find((product) =>
      [product.code, ProductUtils.getProductVariantCode(product)].some(
        (code) => normalizedCode(code) === normalizedCode(item.product_code),
      ),
    ),
  }));
}

export function StreamProducts({ video, session }: { video: LiveVideo; session: LiveSession }) {
  const { status, data: offers = [], reload } = useLoad(() => loadOffers(video.vid_id), video.vid_id);
  if (status === 'loading') return <SkeletonList count={3} style={styles.inset} />;
  if (status === 'failed') return <LoadFailed onRetry={reload} />;
  if (offers.length === 0) return null;
  return (
    <>
      <SectionHeading title={I18n.translate('live_stream_label_products')} style={styles.inset} />
      {offers.map((offer) => (
        <StreamProduct key={offer.item.item_id} {...offer} video={video} session={session} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ inset: { marginHorizontal: Spacing.base } });
