/*
 * Draws the summary above a product's reviews: the average on one side, and a bar for each number
 * of stars with the total below on the other. The average comes from the product, while the shares
 * and the total are handed in, so they may arrive later. Bars and shares are matched only by their
 * position, so shares must follow the order of STARS.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import { formatCount } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { Rating } from '@/ui/inputs/Rating';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { STARS } from './review-texts';

/**
 * While the total is unknown a space takes its line, so the card keeps its height when the number
 * arrives. A share that is missing draws an empty bar.
 */
interface Props {
  product: ProductWsDTO;
  /** Of each rating, from five stars down, in percent. */
  shares: number[];
  /** Undefined while it is unknown. */
  totalCount: number | undefined;
}

/** The average rating, a bar for each number of stars, and the number of reviews. */
export function PdpRatingInReviewPage({ product, shares, totalCount }: Props) {
  // The figure is rounded to one decimal, so 4 is passed on as 4.0, while the stars get the
  // unrounded rating.
  const rating = ProductUtils.getPDPRating(product);
  return (
    <Card style={styles.card}>
      <View style={styles.average}>
        <CustomText variant="display">{formatCount(rating.toFixed(1))}</CustomText>
        <Rating number={rating} size={Theme.zeplinSize(15)} />
      </View>
      <View style={styles.bars}>
        {STARS.map((stars, index) => (
          <Bar key={stars} stars={stars} share={shares[index] ?? 0} />
        ))}
        <CustomText variant="caption" color="textSecondary" style={styles.count}>
          {totalCount === undefined ? ' ' : I18n.translate('pdp_reviews_label_customerReviews', { R1: totalCount })}
        </CustomText>
      </View>
    </Card>
  );
}

/**
 * The share is used directly as the width in percent: shares of 70 and 20 fill 70% of the first
 * track and 20% of the second. STARS is cut only to get the right number of pictures, so 3 draws
 * three stars. The row is a single element for screen readers, with the stars and the percentage
 * in its label, because the pictures alone say nothing.
 */
const Bar = ({ stars, share }: { stars: number; share: number }) => (
  <View
    accessible
    role="img"
    aria-label={`${I18n.translate('controls_rating_star', { R1: stars })}: ${share}%`}
    style={styles.bar}
  >
    <View style={styles.stars}>
      {STARS.slice(0, stars).map((star) => (
        <AppImage key={star} source={Images.star()} style={styles.star} />
      ))}
    </View>
    <View style={styles.track}>
      <View style={[styles.fill, { width: `${share}%` }]} />
    </View>
  </View>
);

/**
 * The stars' column is 40 wide, which fits five stars of 8, and is filled from the right. Tracks
 * therefore start at the same place whatever the number of stars. The track hides its overflow so
 * that the fill follows its rounded ends.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: Spacing.large },
  average: { alignItems: 'center' },
  bars: { flex: 1, gap: Spacing.smallest },
  count: { textAlign: 'right' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  stars: { width: 40, flexDirection: 'row', justifyContent: 'flex-end' },
  star: { width: 8, height: 8 },
  track: { flex: 1, height: Theme.zeplinSize(4), borderRadius: 2, overflow: 'hidden', backgroundColor: Palette.fill },
  fill: { height: '100%', backgroundColor: Colors.ratingStarYellow },
});
