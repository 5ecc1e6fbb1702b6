import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { I18n } from '@/config/i18n';
import { lineInBag } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { RootState } from '@/store/root-reducer';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Spacing, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { NumberStep } from '@/ui/NumberStep';
import { Rating } from '@/ui/Rating';
import { ProductPrice } from '../pieces/ProductPrice';
import { isProductNotified, pressBell } from './back-in-stock';
import { changeBag } from './bag-change';
import type { Question } from './tab-loader';

interface Props {
  product: ProductWsDTO;
  /** Place among the best, from 0, where the tab ranks its products. */
  rank?: number;
  recommendation?: Question['recommendation'];
}

const crowns = [Images.plp_crown_gold, Images.plp_crown_silver, Images.plp_crown_bronze];

function openProduct({ product, recommendation }: Props): void {
  O2aiTracker.postO2aiProductClick(product, recommendation);
  NavigationService.push('ProductDetailPage', {
    productCode: product.baseProduct ?? product.code,
    variantCode: ProductUtils.getProductVariantCode(product),
    recommendData: recommendation,
  });
}

function Crown({ rank }: { rank: number }) {
  const crown = crowns[rank];
  if (!crown) return null;
  return (
    <View style={styles.crown}>
      <AppImage source={crown()} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <CustomText style={styles.rank}>{rank + 1}</CustomText>
    </View>
  );
}

function Bell({ product }: { product: ProductWsDTO }) {
  const isOn = useSelector((state: RootState) => isProductNotified(state, product));
  return (
    <CustomTouchableOpacity
      aria-label={`${I18n.translate('content_strip_bell')}, ${product.name ?? ''}`}
      aria-pressed={isOn}
      hitSlop={8}
      onPress={() => pressBell(product)}
    >
      <AppImage
        source={isOn ? Images.icon_notifyme_clicked() : Images.icon_notifyme_normal()}
        resizeMode="contain"
        style={styles.bell}
      />
    </CustomTouchableOpacity>
  );
}

function Stepper(props: Props) {
  const { product, recommendation } = props;
  const held = useSelector((state: RootState) => Number(lineInBag(state, product)?.quantity) || 0);
  const needsPrescription = useSelector(
    ({ store, cart }: RootState) =>
      Boolean(product.ovraPrescription) && store.region === 'tvyid' && !cart.isExpressMode,
  );
  return (
    <NumberStep
      code={product.code}
      productData={product}
      isSubscription={ProductUtils.isSubscriptionOnly(product)}
      jumpToPDP={() => openProduct(props)}
      defaultValue={held}
      max={product.maxOrderQuantity ?? -1}
      isButtonDisable={needsPrescription}
      isVersionBorderColour={needsPrescription ? Colors.warmGrey : '#000000'}
      onChange={(quantity) => changeBag(product, quantity, recommendation)}
    />
  );
}

function Tag({ product, isOut }: { product: ProductWsDTO; isOut: boolean }) {
  const title = ProductUtils.getPromotionTitle(product, isOut);
  return (
    <View style={[styles.tag, title !== '' && styles.offer]}>
      <CustomText numberOfLines={1} style={styles.tagText}>
        {title}
      </CustomText>
    </View>
  );
}

/** One product of a strip, with what the bag holds of it. */
export function StripTile(props: Props) {
  const { product, rank } = props;
  const uri = ProductUtils.getPDPProductCoverImage(product);
  const isOut = ProductUtils.isOutOfStock(product);
  const reviews = ProductUtils.getPDPProductNumnberOfReview(product);
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={product.name}
      activeOpacity={0.8}
      onPress={() => openProduct(props)}
      style={styles.tile}
    >
      <AppImage
        source={uri ? { uri } : Images.icon_default_square()}
        resizeMode="cover"
        style={[styles.picture, isOut && styles.out]}
      />
      {rank !== undefined && <Crown rank={rank} />}
      <Tag product={product} isOut={isOut} />
      <CustomText numberOfLines={2} style={styles.name}>
        {product.name}
      </CustomText>
      <ProductPrice product={product} />
      <View style={styles.rating}>
        <Rating number={Math.trunc(ProductUtils.getPDPRating(product))} />
        <CustomText style={styles.reviews}>{`(${reviews})`}</CustomText>
      </View>
      <View style={styles.control}>{isOut ? <Bell product={product} /> : <Stepper {...props} />}</View>
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const { font9, font10, font12 } = Typography.zeplin;
/** From one tile to the next. */
export const TILE_WIDTH = zeplinSize(140);
export const TILE_GAP = zeplinSize(12);

const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteTwo },
  out: { opacity: 0.5 },
  crown: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: zeplinSize(32),
    height: zeplinSize(32),
    justifyContent: 'center',
  },
  rank: { textAlign: 'center', fontSize: font12, fontFamily: Typography.fontFamily.bold, color: Colors.black },
  tag: { alignSelf: 'flex-start', maxWidth: '100%', height: zeplinSize(18), marginTop: zeplinSize(6) },
  offer: {
    justifyContent: 'center',
    paddingHorizontal: zeplinSize(6),
    borderRadius: zeplinSize(4),
    backgroundColor: Colors.strongPink,
  },
  tagText: { fontSize: font9, fontFamily: Typography.fontFamily.medium, color: Colors.white },
  name: { height: zeplinSize(34), marginVertical: zeplinSize(4), fontSize: font12, lineHeight: zeplinSize(17) },
  rating: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(3), marginTop: zeplinSize(2) },
  reviews: { fontSize: font10, color: Colors.warmGrey },
  control: { height: 30, marginTop: zeplinSize(6), alignItems: 'flex-end', justifyContent: 'flex-end' },
  bell: { width: 24, height: 24 },
});
