import { StyleSheet, View } from 'react-native';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { I18n } from '@/config/i18n';
import type { ProductWsDTO } from '@/records/product';
import { splitPrice } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import type { ProductProps } from '../types';
import { FlashSaleProgressBar } from './FlashSaleProgressBar';
import { FlashSaleReminder } from './FlashSaleReminder';

/** The amount large, its currency small. */
function CurrentPrice({ text, isSmall, isReduced }: { text: string; isSmall?: boolean; isReduced: boolean }) {
  const { currency, amount, currencyFirst } = splitPrice(text);
  const sign = <CustomText style={[styles.inherited, styles.currency]}>{currency}</CustomText>;
  return (
    <CustomText
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.6}
      style={[styles.price, isSmall && styles.smallPrice, isReduced && styles.reduced]}
    >
      {currencyFirst && sign}
      {amount}
      {!currencyFirst && sign}
    </CustomText>
  );
}

function Prices({ tile, isSmall }: { tile: ProductProps; isSmall?: boolean }) {
  const before = String(ProductUtils.getPDPMarkDownPrice(tile.productData) ?? '');
  const now = String(ProductUtils.getPDPCurrentPrice(tile.productData) ?? '');
  return (
    <View style={isSmall && styles.row}>
      {before !== '' && (
        <CustomText
          numberOfLines={1}
          aria-label={`${I18n.translate('productTile_price_before')}${before}`}
          style={styles.before}
        >
          {before}
        </CustomText>
      )}
      <CurrentPrice text={now} isSmall={isSmall} isReduced={before !== ''} />
    </View>
  );
}

function Rating({ product }: { product: ProductProps['productData'] }) {
  const rating = ProductUtils.getPDPRating(product);
  const reviews = ProductUtils.getPDPProductNumnberOfReview(product);
  if (!rating) return null;
  const name = I18n.translate('productTile_rating', { R1: rating.toFixed(1), R2: reviews });
  return (
    <View role="img" aria-label={name} style={styles.rating}>
      <AppImage source={Images.iconRatingFull()} style={styles.star} />
      <CustomText numberOfLines={1} style={styles.ratingText}>
        {rating.toFixed(1)}
        {reviews > 0 && <CustomText style={styles.reviews}>{` (${reviews})`}</CustomText>}
      </CustomText>
    </View>
  );
}

function Quantity({ quantity }: { quantity?: number }) {
  return (
    <CustomText
      style={styles.quantity}
    >{`${I18n.translate('checkoutInfomation_productlist_quantity')}${quantity ?? ''}`}</CustomText>
  );
}

interface Props {
  tile: ProductProps;
  isSmall?: boolean;
  /** Stands beside no other tile, so that its height is its own. */
  isRow?: boolean;
  hideRating?: boolean;
}

/** What the product costs, how it is rated and, in a flash sale, how far it is sold. */
export function TilePrice({ tile, isSmall, isRow, hideRating }: Props) {
  const { productData, flashSaleData, showQuantity, quantity, isAds } = tile;
  const count = showQuantity && <Quantity quantity={quantity} />;
  if (isSmall) return <View style={styles.compact}>{[<Prices key="prices" tile={tile} isSmall />, count]}</View>;
  if (isAds) return <View style={styles.row}>{[<Prices key="prices" tile={tile} />, count]}</View>;
  if (flashSaleData) {
    const { layoutType, promotion, serverTime } = flashSaleData;
    const sale = { ...(productData as ProductWsDTO | undefined)?.flashSalePrice, ...promotion };
    return (
      <View style={styles.flashSale}>
        {layoutType === 'OPENING' && <FlashSaleReminder flashSalePrice={sale} />}
        <FlashSaleProgressBar flashSalePrice={sale} serverTime={serverTime} progressBarType="FLASH_SALE_LANDING_PAGE" />
        <Prices tile={tile} />
        {count}
      </View>
    );
  }
  const minHeight = isRow ? undefined : zeplinSize(showQuantity ? 65 : O2aiTracker.getLang().includes('en') ? 60 : 75);
  return (
    <View style={[styles.column, { minHeight }]}>
      {!hideRating && <Rating product={productData} />}
      <Prices tile={tile} />
      {count}
    </View>
  );
}

const { zeplinSize } = Theme;
const { font10, font11, font12, font16 } = Typography.zeplin;
const { medium } = Typography.fontFamily;
const styles = StyleSheet.create({
  inherited: { color: undefined, fontFamily: medium },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: zeplinSize(5) },
  compact: { flexDirection: 'row', height: 14, marginTop: 1, marginBottom: 10 },
  column: { justifyContent: 'flex-end', gap: zeplinSize(2) },
  flashSale: { minHeight: zeplinSize(60), justifyContent: 'flex-end', gap: zeplinSize(5) },
  price: { fontSize: font16, lineHeight: zeplinSize(21), fontFamily: medium },
  smallPrice: { fontSize: font12, lineHeight: 14 },
  reduced: { color: Colors.strongPink },
  currency: { fontSize: font11 },
  before: { fontSize: font10, color: Colors.warmGrey, textDecorationLine: 'line-through' },
  // Under the name; what room there is lies between it and the price.
  rating: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(3), marginBottom: 'auto' },
  star: { width: zeplinSize(11), height: zeplinSize(11) },
  ratingText: { fontSize: font10, color: Colors.black },
  reviews: { fontSize: font10, color: Colors.warmGrey },
  quantity: { height: zeplinSize(25), lineHeight: zeplinSize(25), fontSize: font12 },
});
