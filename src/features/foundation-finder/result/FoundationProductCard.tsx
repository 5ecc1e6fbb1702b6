/*
 * Renders one suggested shade with its facts, price, tags and a row of actions. The card keeps no
 * state itself: the dislike flag comes from the parent and changes through onDislike, the heart
 * follows the shopper's personal status, and QuantityField looks after the bag. Actions receives
 * the props whole, Price just the product.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { usePersonalStatus } from '@/features/product-lists';
import { pressHeart } from '@/flows/heart-and-bell';
import { NavigationService } from '@/navigation/navigation-service';
import type { FoundationFinderMatch } from '@/records/foundation-finder';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { formerPriceLabel } from '@/ui/text/former-price';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { mediaPicture } from '../addresses';
import { reportMemberEvent } from '../analytics';
import { FinderImages } from '../look/pictures';
import { QuantityField } from './QuantityField';
import { tagText, variantCodeOf } from './result-helper';
import { Tag, tagRow } from './Tag';

interface Props {
  product: FoundationFinderMatch;
  /**
   * Picks the thumb's icon and label only; the parent has to change it in answer to onDislike.
   */
  disliked: boolean;
  onDislike: () => void;
  /** The shopper's skin is sensitive. */
  shouldShowNotForSensitive?: boolean;
}

function Price({ product: { original_price: regular, discount_price: offer } }: Pick<Props, 'product'>) {
  // An offer counts only if it is present and differs from the regular price. With 100 and 80 the
  // card shows 80 in the price colour and 100 struck through; with 100 twice, or without an offer,
  // it shows 100 alone in the text colour.
  const isReduced = !!offer && offer !== regular;
  return (
    <View {...TestIds.testID(TestIds.foundationTextPrice)} style={styles.line}>
      <CustomText variant="title" color={isReduced ? 'price' : 'text'}>
        {offer || regular}
      </CustomText>
      {isReduced && (
        <CustomText {...formerPriceLabel(regular)} variant="caption" color="textMuted" style={styles.former}>
          {regular}
        </CustomText>
      )}
    </View>
  );
}

function Actions({ product, disliked, onDislike }: Props) {
  // The status and the press use the same code, so the icon reflects what the press changes.
  // QuantityField derives its code from the product in the same way.
  const code = variantCodeOf(product);
  // The icon follows this status and not the press itself, so it changes only when the status
  // does.
  const { isHeart } = usePersonalStatus({ code });
  // The labels name what a press will do, not the present state: a set heart is labelled with the
  // removal. The heart's report callback does nothing here, and the press is reported as the
  // finder's own event through onPress.
  return (
    <View style={styles.actions}>
      <IconButton
        testId={TestIds.foundationBtnAddToWishlist}
        icon={isHeart ? Images.icon_product_fav_() : Images.icon_product_foundation_fav()}
        tintColor={isHeart ? Palette.price : undefined}
        label={I18n.translate(isHeart ? 'foundation_card_unwish' : 'foundation_card_wish')}
        onPress={() => pressHeart({ code, report: () => undefined, onPress: () => reportMemberEvent('EMOJI') })}
      />
      <View style={styles.separator} />
      <IconButton
        testId={TestIds.foundationBtnDislike}
        icon={disliked ? FinderImages.thumbDown() : Images.dislike()}
        label={I18n.translate(disliked ? 'foundation_card_undislike' : 'foundation_card_dislike')}
        onPress={onDislike}
      />
      <View {...TestIds.testID(TestIds.foundationBtnAddToBag)} style={styles.bag}>
        <QuantityField product={product} />
      </View>
    </View>
  );
}

/** One suggested shade. */
export function FoundationProductCard(props: Props) {
  // The tag about sensitive skin needs both the shopper's flag and a product whose active is
  // exactly false. A product without that information gets no tag, because undefined is not false.
  const { product, shouldShowNotForSensitive } = props;
  // Bound to the picture alone; the brand, title and price beside it do not react to a press.
  const open = () =>
    NavigationService.push('ProductDetailPage', {
      variantCode: product.product_code,
      productCode: product.base_product_code,
      productFeature: 'foundation_finder',
    });
  // The colour arrives without its leading sign, which is added here: E0B89A becomes #E0B89A.
  // Without a colour the disc is left out and the colour code stands alone. Each tag also serves
  // as its React key, so one product's tags must be distinct.
  return (
    <Card style={styles.card}>
      <View style={styles.product}>
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.foundationProductImage)}
          role="link"
          aria-label={[product.brand, product.title].filter(Boolean).join(' ')}
          onPress={open}
        >
          <AppImage source={mediaPicture(product.image)} resizeMode="contain" style={styles.picture} />
        </CustomTouchableOpacity>
        <View style={styles.facts}>
          <CustomText {...TestIds.testID(TestIds.foundationProductBrand)} variant="captionStrong" color="textSecondary">
            {product.brand}
          </CustomText>
          <CustomText {...TestIds.testID(TestIds.foundationProductName)} variant="heading">
            {product.title}
          </CustomText>
          <View {...TestIds.testID(TestIds.foundationViewColourCode)} style={styles.line}>
            {!!product.hexcolor && <View style={[styles.disc, { backgroundColor: `#${product.hexcolor}` }]} />}
            <CustomText variant="body">{product.color_code}</CustomText>
          </View>
          <Price product={product} />
        </View>
      </View>
      <View style={tagRow}>
        {product.tags?.map((tag) => (
          <Tag key={tag} tag={tagText(tag)} testId={TestIds.foundationBtnTag} />
        ))}
        {shouldShowNotForSensitive && product.sensitive_skin?.active === false && (
          <Tag
            active={false}
            tag={I18n.translate('foundationFinder_resultPage_text_notForSensitiveSkin')}
            testId={TestIds.foundationBtnTag}
          />
        )}
      </View>
      <Actions {...props} />
    </Card>
  );
}

/**
 * The card may grow beyond its content. The automatic top margin then pushes the actions to the
 * bottom edge, however few facts or tags stand above them, and the automatic left margin sends the
 * bag control to the far end of its row.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, paddingBottom: Spacing.smaller },
  product: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  picture: { width: Theme.zeplinSize(124), height: Theme.zeplinSize(140) },
  facts: { flex: 1, gap: Spacing.smallest },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.smaller },
  disc: { width: 24, height: 24, borderRadius: 12 },
  former: { textDecorationLine: 'line-through' },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 'auto',
    paddingTop: Spacing.smaller,
    borderTopWidth: Spacing.hairline,
    borderTopColor: Palette.divider,
  },
  separator: {
    width: Spacing.hairline,
    height: 20,
    marginHorizontal: Spacing.smallest,
    backgroundColor: Palette.divider,
  },
  bag: { marginLeft: 'auto' },
});
