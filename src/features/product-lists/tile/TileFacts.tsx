import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ColorVariant } from '@/records/product';
import { formatCount } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { isAlgoliaProductWsDTO } from '@/rules/product/record-kind';
import { Rating } from '@/ui/inputs/Rating';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ProductProps, TileProduct } from '../types';
import { ColourChooser } from './ColourChooser';
import { ProductNotes } from './PriceNotes';
import { PromotionTag } from './PromotionTag';
import { TileName } from './TileName';
import { shownVariant } from './tile-label';
import type { TileLayout } from './tile-layout';
import { useSocialProof } from './use-social-proof';

// The texts of a tile between its picture and its price.

interface Props {
  tile: ProductProps;
  form: TileLayout;
  isOut: boolean;
}

/** One star and the number, or with `withStars` all five. */
function TileRating({ product, withStars }: { product?: TileProduct | null; withStars?: boolean }) {
  const rating = ProductUtils.getPDPRating(product);
  const reviews = ProductUtils.getPDPProductNumnberOfReview(product);
  if (!rating && !withStars) return null;
  // The hosted index knows whole stars, and no number of reviews.
  const figure = formatCount(isAlgoliaProductWsDTO(product) ? rating : rating.toFixed(1));
  const name = I18n.translate(reviews > 0 ? 'productTile_rating' : 'controls_rating_label', {
    R1: figure,
    R2: reviews,
  });
  return (
    <View role="img" aria-label={name} style={styles.rating}>
      {withStars ? (
        <Rating number={rating} imageFull={Images.iconRatingFull()} imageEmpty={Images.iconRatingEmpty()} />
      ) : (
        <>
          <AppImage source={Images.iconRatingFull()} style={styles.star} />
          <CustomText style={styles.figure}>{figure}</CustomText>
        </>
      )}
      {reviews > 0 && <CustomText style={styles.reviews}>({reviews})</CustomText>}
    </View>
  );
}

/** Records of a single variant, as on a wish list, show which it is: that one is added to the bag. */
function TileVariant({ product }: { product?: TileProduct | null }) {
  const name = shownVariant(product);
  return name === '' ? null : <CustomText style={styles.variant}>{name}</CustomText>;
}

export function StandardFacts({ tile, form, isOut }: Props) {
  const { productData, isAlgolia, isRedemptionOffer, flashSaleData } = tile;
  const socialProof = useSocialProof(tile);
  const hasRoom = form !== 'compact' && !flashSaleData;
  return (
    <>
      {!tile.isDisablePromotionView && (
        <PromotionTag product={productData} form={form} isOut={isOut} isRedemptionOffer={isRedemptionOffer} />
      )}
      <TileName product={productData} form={form} isHit={isAlgolia} />
      {hasRoom && <TileVariant product={productData} />}
      {hasRoom && !tile.isDisableRatingView && <TileRating product={productData} />}
      {hasRoom && <ProductNotes product={productData} socialProof={socialProof} />}
    </>
  );
}

interface MakeUpProps extends Props {
  onChoose: (colour: ColorVariant) => void;
}

/** For markets that sell mostly make-up: the colours are on the tile. */
export function MakeUpFacts({ tile, form, isOut, onChoose }: MakeUpProps) {
  const { isAlgolia, isRedemptionOffer } = tile;
  const product = tile.productData ?? {};
  return (
    <>
      <ColourChooser
        // A recycled tile would keep the scroll position of its previous product.
        key={product.code}
        // The selection stands for the listed colour, so no other may be shown beside it.
        colours={tile.isEditMode ? undefined : product.ovraColorVariantProductData}
        chosenCode={ProductUtils.getProductVariantCode(product)}
        reservesSpace={form === 'column' && tile.isBesideColours !== false}
        onChoose={onChoose}
      />
      <TileName product={product} form={form} isHit={isAlgolia} isMakeUp />
      {!tile.flashSaleData && <TileVariant product={product} />}
      {product.promotionFirstTag ? (
        <PromotionTag product={product} form={form} isOut={isOut} isRedemptionOffer={isRedemptionOffer} />
      ) : (
        !tile.isDisableRatingView && <TileRating product={product} withStars />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  rating: { flexDirection: 'row', alignItems: 'center', gap: Theme.zeplinSize(3) },
  star: { width: Theme.zeplinSize(11), height: Theme.zeplinSize(11) },
  figure: { fontSize: TextStyles.tag.fontSize, fontFamily: Typography.fontFamily.medium },
  variant: { fontSize: Typography.zeplin.font11, color: Colors.warmGrey },
  reviews: { fontSize: TextStyles.tag.fontSize, color: Colors.warmGrey },
});
