import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { addWithoutPage, useSaleClock } from '@/features/product-lists';
import { showAddedToBag } from '@/flows/show-added-to-bag';
import { NavigationService } from '@/navigation/navigation-service';
import type { LiveShopItem, LiveVideo } from '@/records/live-stream';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useBusy } from '@/ui/buttons/use-busy';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { formerPriceLabel } from '@/ui/text/former-price';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { pictureAt } from '../videos';
import { type LiveSession, Player } from './live-streaming';

interface Props {
  item: LiveShopItem;
  /** The shop's own record, for the price. */
  product?: ProductWsDTO;
  video: LiveVideo;
  session: LiveSession;
}

function addToBag({ item, product, video, session }: Props): Promise<boolean> {
  return Player.addItemToCart({
    productCode: item.product_code,
    productName: item.item_title,
    brandName: item.brand_name,
    viewingUrl: item.item_url,
    productImage: item.image_1,
    price: product && Number(ProductUtils.getPDPCurrentPrice(product, false)),
    currency: product && ProductUtils.getAnalyticsParameters(product).currency,
    qty: 1,
    itemId: item.item_id ?? '',
    videoId: session.videoId,
    userHashCode: session.userHashCode,
    enterTime: session.enterTime,
    addcartTime: new Date().toISOString(),
    vidStatus: String(video.vid_status ?? ''),
  });
}

const openPage = (product: ProductWsDTO) =>
  NavigationService.push('ProductDetailPage', {
    productCode: product.code,
    variantCode: ProductUtils.getProductVariantCode(product),
  });

/** A product of the stream: it opens its page, and its button adds it to the bag. */
export function StreamProduct(props: Props) {
  const { item, product } = props;
  useSaleClock(product?.flashSalePrice);
  const before = ProductUtils.getPDPMarkDownPrice(product);

  const [add, isBusy] = useBusy(async () => {
    // Its plan is chosen on its page.
    if (product && ProductUtils.isSubscriptionOnly(product)) return openPage(product);
    await addWithoutPage(product, 0, async () => {
      const isAdded = await addToBag(props);
      if (isAdded) showAddedToBag();
      return isAdded;
    });
  });

  const label = I18n.translate('pdp_button_addToBag');
  const price = ProductUtils.getPDPCurrentPrice(product);
  const Row = product ? CustomTouchableOpacity : View;
  return (
    <Row
      {...(product && {
        role: 'link' as const,
        'aria-label': `${item.item_title}, ${price}`,
        onPress: () => openPage(product),
      })}
      style={styles.row}
    >
      <AppImage source={pictureAt(item.image_1)} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <CustomText variant="body" numberOfLines={2}>
          {item.item_title}
        </CustomText>
        <View style={styles.foot}>
          <View style={styles.prices}>
            <CustomText variant="heading" color={before ? 'price' : 'text'}>
              {price}
            </CustomText>
            {!!before && (
              <CustomText {...formerPriceLabel(before)} variant="caption" color="textMuted" style={styles.before}>
                {before}
              </CustomText>
            )}
          </View>
          <Button
            isSmall
            label={label}
            aria-label={`${label}, ${item.item_title}`}
            isBusy={isBusy}
            onPress={add}
            style={styles.add}
          />
        </View>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, paddingHorizontal: Spacing.base },
  picture: { width: 72, height: 72, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  words: { flex: 1, gap: Spacing.smallest },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smallest },
  add: { marginLeft: 'auto' },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.smallest },
  before: { textDecorationLine: 'line-through' },
});
