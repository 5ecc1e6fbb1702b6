/*
 * Draws one product of a strip as a touchable that opens the product, with a control for the bag
 * in its lower right corner. StripTile works out once whether the product is out of stock, and
 * that answer fades the picture, greys the tag and swaps the stepper for a bell. The bell hands
 * its press to pressBell and the stepper its new quantity to changeBag, so the tile keeps no state
 * of its own. Both ways of opening the product, the tile and the stepper's onOpen, pass the same
 * recommendation along.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { PreOrderSign, ProductStepper, preOrderNote, usePersonalStatus } from '@/features/product-lists';
import { openRecommended, type Recommendation } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Rating } from '@/ui/inputs/Rating';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ProductPrice } from '../pieces/ProductPrice';
import { pressBell } from './back-in-stock';
import { changeBag } from './bag-change';

interface Props {
  product: ProductWsDTO;
  /** The rank, from 0, if the tab ranks its products. */
  rank?: number;
  /**
   * Goes along both when the product is opened and when its quantity changes, so leaving it out
   * cuts the link to the recommendation in both places.
   */
  recommendation?: Recommendation;
}

/**
 * The position in this list is the rank, so the order matters. The entries are functions, called
 * only when a crown is drawn.
 */
const crowns = [Images.plp_crown_gold, Images.plp_crown_silver, Images.plp_crown_bronze];

function Crown({ rank }: { rank: number }) {
  // Rank 0 gets the first picture and the number 1, rank 2 the last picture and the number 3. From
  // rank 3 on the lookup finds nothing and no crown is drawn, so callers may pass the rank of
  // every product.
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
  // React doesn't allow a hook to be called conditionally. Reading the status in a component of
  // its own limits it to tiles that are out of stock, because StripTile mounts the bell only for
  // them.
  const { isNotify } = usePersonalStatus(product);
  return (
    <CustomTouchableOpacity
      aria-label={`${I18n.translate(isNotify ? 'pdp_button_notifyMe_done' : 'pdp_button_notifyMe')}, ${product.name ?? ''}`}
      hitSlop={8}
      onPress={() => pressBell(product)}
    >
      <AppImage
        source={isNotify ? Images.icon_notifyme_clicked() : Images.icon_notifyme_normal()}
        resizeMode="contain"
        style={styles.bell}
      />
    </CustomTouchableOpacity>
  );
}

function Tag({ product, isOut }: { product: ProductWsDTO; isOut: boolean }) {
  // The title can be an empty string. The tag is drawn even then, since its fixed height and
  // margin keep the name and price level with those of neighbouring tiles.
  const title = ProductUtils.getPromotionTitle(product, isOut);
  // Later styles win: outTag has to follow offer so that its grey replaces the pink when a product
  // with a title is out of stock.
  return (
    <View style={[styles.tag, title !== '' && styles.offer, isOut && styles.outTag]}>
      <CustomText numberOfLines={1} style={styles.tagText}>
        {title}
      </CustomText>
    </View>
  );
}

/** One product of a strip, with its quantity in the bag. */
export function StripTile({ product, rank, recommendation }: Props) {
  const uri = ProductUtils.getPDPProductCoverImage(product);
  const isOut = ProductUtils.isOutOfStock(product);
  const reviews = ProductUtils.getPDPProductNumnberOfReview(product);
  // Entries may be false or empty here; the filter in the label removes them.
  const notes = [isOut && I18n.translate('pdp_label_oos'), preOrderNote(product)];
  // Asked for without the stock flag, unlike in Tag, because the label already names the stock
  // through the notes.
  const offer = ProductUtils.getPromotionTitle(product);
  // The order in which a screen reader speaks the tile. With a name "Cream", a price "$10", no
  // offer and no notes, the label becomes "Cream, $10", without stray commas.
  const facts = [product.name, ProductUtils.getPDPCurrentPrice(product), offer, ...notes];
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={facts.filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={() => openRecommended(product, recommendation)}
      style={styles.tile}
    >
      <View>
        <AppImage
          source={uri ? { uri } : Images.icon_default_square()}
          resizeMode="cover"
          style={[styles.picture, isOut && styles.out]}
        />
        <View style={styles.sign}>
          <PreOrderSign product={product} />
        </View>
      </View>
      {rank !== undefined && <Crown rank={rank} />}
      <Tag product={product} isOut={isOut} />
      <CustomText numberOfLines={2} style={styles.name}>
        {product.name}
      </CustomText>
      <ProductPrice product={product} />
      <View style={styles.rating}>
        <Rating number={Math.floor(ProductUtils.getPDPRating(product))} />
        <CustomText style={styles.reviews}>{`(${reviews})`}</CustomText>
      </View>
      <View style={styles.control}>
        {isOut ? (
          <Bell product={product} />
        ) : (
          <ProductStepper
            product={product}
            onOpen={() => openRecommended(product, recommendation)}
            onChange={(quantity) => changeBag(product, quantity, recommendation)}
          />
        )}
      </View>
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const { font12 } = Typography.zeplin;
/**
 * The tile's styles leave out TILE_GAP, so whoever lays out the tiles has to put it between them.
 */
export const TILE_WIDTH = zeplinSize(140);
/**
 * Only a minimum. When the content is shorter, the automatic top margin of the rating pushes it to
 * the bottom edge, level with the control; both are 30 high and must change together.
 */
export const TILE_HEIGHT = zeplinSize(272);
export const TILE_GAP = zeplinSize(12);

/**
 * The name reserves two lines even if it needs one, which keeps the prices of neighbouring tiles
 * in line.
 */
const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, minHeight: TILE_HEIGHT },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteTwo },
  out: { opacity: 0.5 },
  sign: { position: 'absolute', left: zeplinSize(6), bottom: zeplinSize(6) },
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
  outTag: { backgroundColor: Colors.warmGrey },
  tagText: { fontSize: TextStyles.tag.fontSize, fontFamily: Typography.fontFamily.medium, color: Colors.white },
  name: {
    height: 2 * TextStyles.caption.lineHeight,
    marginVertical: zeplinSize(4),
    fontSize: TextStyles.caption.fontSize,
    lineHeight: TextStyles.caption.lineHeight,
  },
  rating: { height: 30, marginTop: 'auto', flexDirection: 'row', alignItems: 'center', gap: zeplinSize(3) },
  reviews: { fontSize: TextStyles.tag.fontSize, color: Colors.warmGrey },
  // The stepper opens over the rating, which keeps its place.
  control: { position: 'absolute', right: 0, bottom: 0, height: 30, justifyContent: 'center' },
  bell: { width: 24, height: 24 },
});
