/*
 * Draws the cards for reviews that the member has written, in a standard and an enhanced form.
 * Both put the review's stars and comment together with its product, and both lead to the
 * product's page through openProduct. The cards keep no state: the enhanced one derives from the
 * review whether it is liked and passes the wished state to onLike, and its caller sends the
 * request and reloads the list.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import type { ProductReview } from '@/records/review';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Rating } from '@/ui/inputs/Rating';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { LikeButton } from '../LikeButton';
import { LIKE_TYPE } from '../likes';
import { ProductLine } from '../ProductLine';
import { OrderReviewIcons } from '../pictures';

/**
 * Without a product code a press does nothing. Without a variant the product's own code stands in
 * for it, so the page gets both parameters: code 100 with no variant opens with 100 and 100.
 */
function openProduct(productCode: string | undefined, variantCode: string | undefined): void {
  if (productCode)
    NavigationService.push('ProductDetailPage', { productCode, variantCode: variantCode ?? productCode });
}

/**
 * A review without a rating shows as zero stars.
 */
const Stars = ({ label, rating }: { label: string; rating?: number }) => (
  <View style={styles.line}>
    <CustomText variant="body" color="textSecondary">
      {label}
    </CustomText>
    <Rating number={rating ?? 0} size={20} />
  </View>
);

/** A review of the member's own, under its product. */
export function GivenCard({ review: { product, rating, comment, date } }: { review: ProductReview }) {
  return (
    <CustomTouchableOpacity role="link" onPress={() => openProduct(product?.code, product?.variantCode)}>
      <Card>
        <ProductLine product={product} detail={[product?.code, product?.ovraVariantName].filter(Boolean).join(' | ')} />
        <Stars label={I18n.translate('myAccount_ratings_label_yourRating')} rating={rating} />
        {!!comment && <CustomText variant="body">{comment}</CustomText>}
        <CustomText variant="caption" color="textMuted">
          {formatDate(date, 'DD/MM/YYYY HH:mm')}
        </CustomText>
      </Card>
    </CustomTouchableOpacity>
  );
}

/**
 * The product line's detail: the translated colour if one can be determined, otherwise the
 * product's code. That also covers an empty list, no matching colour and a colour without a
 * description.
 */
function colorOrCode(product: ProductWsDTO | undefined): string | undefined {
  // Here the backend may send a single colour instead of the list of all.
  const colors = [product?.ovraColorVariantProductData ?? []].flat();
  // A single colour is taken without comparing codes. Among several, only the one whose
  // productCode equals the product's code counts: with colours for A1 and B2, product B2 gets the
  // second, and product C3 gets none and falls back to its code.
  const color = colors.length === 1 ? colors[0] : colors.find(({ productCode }) => productCode === product?.code);
  if (!color?.colorDescription) return product?.code;
  return I18n.translate('advanced_option_color', { value: color.colorDescription });
}

/** The same with its topic and its likes. */
export function EnhancedGivenCard({ review, onLike }: { review: ProductReview; onLike(isLiked: boolean): void }) {
  const { product, date, tags, comment } = review;
  // These likes come with the review itself, unlike those on a product's page, which are looked up
  // in the store. A review without likeActions counts as not liked.
  const isLiked = review.likeActions?.includes(LIKE_TYPE) ?? false;
  // The year is left out of the date for reviews of the current year by the device's clock. A
  // review from an earlier year shows the full date.
  const isThisYear = DateUtils.convertDateToYYYY(date) === DateUtils.convertDateToYYYY(new Date());
  // Shared by the card and the product line inside it, so both presses lead to the same page. It
  // opens the default variant, while GivenCard opens the product's variantCode.
  const open = () => openProduct(product?.code, product?.defaultVariantCode);
  return (
    // The whole card can be pressed, but a link must not contain the like button: its product's line is the link.
    <CustomTouchableOpacity role="article" accessible={false} tabIndex={-1} onPress={open}>
      <Card style={styles.card}>
        <View style={styles.line}>
          <CustomText variant="bodyStrong" style={styles.date}>
            {formatDate(date, isThisYear ? 'dayMonth' : 'date')}
          </CustomText>
          {review.isShowMyName === true && (
            <>
              <AppImage source={OrderReviewIcons.ic_view} tintColor={Palette.textMuted} style={styles.icon} />
              <CustomText variant="caption" color="textMuted">
                {I18n.translate('myAccount_ratings_label_showMyName')}
              </CustomText>
            </>
          )}
        </View>
        <Stars label={I18n.translate('rating_reviews_rate')} rating={review.rating} />
        {!!tags?.name && <Tag text={tags.name} tone="outline" style={styles.tag} />}
        {!!comment && <CustomText variant="body">{comment}</CustomText>}
        <LikeButton count={review.like ?? 0} isLiked={isLiked} onPress={() => onLike(!isLiked)} />
        <Divider />
        <CustomTouchableOpacity role="link" onPress={open}>
          <ProductLine product={product} detail={colorOrCode(product)} nameLines={1} />
        </CustomTouchableOpacity>
      </Card>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.smaller },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  date: { flex: 1 },
  icon: { width: 16, height: 16 },
  tag: { alignSelf: 'flex-start' },
});
