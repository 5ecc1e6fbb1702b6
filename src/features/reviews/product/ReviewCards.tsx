/*
 * Draws a review on its product's page, as a plain card or as an enhanced one with highlighted
 * keywords and buttons. Both share the small parts for the reviewer's name and the muted notes,
 * and both take the product from the page, not from the review. The enhanced card looks up in the
 * store whether the member likes the review, and hands presses to toggleLike and shareReviews.
 * When the stored like changes, the card draws itself again with the new state and count.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';
import type { ProductWsDTO } from '@/records/product';
import type { ProductReview } from '@/records/review';
import { currentStore } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Rating } from '@/ui/inputs/Rating';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LikeButton } from '../LikeButton';
import { OrderReviewIcons } from '../pictures';
import { shareReviews, toggleLike } from './review-actions';
import { commentPieces, reviewerName, timeSince } from './review-texts';

interface Props {
  review: ProductReview;
  product: ProductWsDTO;
}

/**
 * The region goes along because the form of the name is decided in reviewerName. A long name is
 * cut after one line.
 */
const Reviewer = ({ review }: Pick<Props, 'review'>) => (
  <CustomText variant="bodyStrong" numberOfLines={1} style={styles.name}>
    {reviewerName(review, currentStore.region())}
  </CustomText>
);

const Note = ({ text }: { text: string }) => (
  <CustomText variant="caption" color="textMuted">
    {text}
  </CustomText>
);

/**
 * A product without a name leaves the part after the bar empty instead of showing the word
 * undefined.
 */
const writtenAbout = ({ date }: ProductReview, { name = '' }: ProductWsDTO) =>
  `${formatDate(date, 'YYYY/MM/DD')} | ${name}`;

/**
 * Measured against the server's time, so a wrong device clock doesn't change the age. Where
 * timeSince gives no age the note stays empty.
 */
function ageText({ date }: ProductReview): string {
  const age = timeSince(date, serverNow());
  // timeSince names the message and the number to put in it, so the wording for each unit lies in
  // the translations.
  return age ? I18n.translate(age.key, { num: age.num }) : '';
}

/**
 * Shows the date twice in different forms: alone beside the name, and again before the product's
 * name in the last line.
 */
export const PlainReviewCard = ({ review, product }: Props) => (
  <Card role="article" style={styles.card}>
    <View style={styles.ends}>
      <Reviewer review={review} />
      <Note text={formatDate(review.date, 'DD/MM/YYYY')} />
    </View>
    <Rating number={review.rating ?? 0} size={12} />
    {!!review.comment && <CustomText variant="body">{review.comment}</CustomText>}
    <Note text={writtenAbout(review, product)} />
  </Card>
);

/** With its keywords highlighted, and buttons to like and share it. */
export function EnhancedReviewCard({ review, product }: Props) {
  // The member's own like is not part of the loaded review, so it is read by the review's id from
  // the likes that rememberLike stores. The button adds it to the loaded count: 12 likes show as
  // 12, and as 13 once the member likes the review. A review that has no entry counts as not
  // liked.
  const isLiked = useAppSelector(({ user }) => Boolean(user.userLikeReviewList?.[review.id ?? '']));
  return (
    <View role="article" style={styles.card}>
      <View style={styles.ends}>
        <AppImage source={OrderReviewIcons.ic_default_profile} style={styles.portrait} />
        <Reviewer review={review} />
      </View>
      <Card style={[styles.card, styles.withButtons]}>
        <View style={styles.ends}>
          <Rating number={review.rating ?? 0} size={12} />
          <Note text={ageText(review)} />
        </View>
        <Note text={writtenAbout(review, product)} />
        <CustomText variant="body">
          {commentPieces(review).map(({ text, isKeyword }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never move
            <CustomText key={index} variant={isKeyword ? 'bodyStrong' : 'body'} color={isKeyword ? 'accent' : 'text'}>
              {text}
            </CustomText>
          ))}
        </CustomText>
        <View style={styles.ends}>
          <LikeButton
            count={(review.like ?? 0) + Number(isLiked)}
            isLiked={isLiked}
            onPress={() => toggleLike(review)}
          />
          <Button
            kind="plain"
            isSmall
            icon={OrderReviewIcons.ic_reply}
            label={I18n.translate('product_review_share_btn')}
            onPress={() => shareReviews(product)}
          />
        </View>
      </Card>
    </View>
  );
}

/**
 * In a row styled with ends, the name takes all the free width, so a long one is shortened before
 * it can push the date out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.smaller },
  withButtons: { paddingBottom: Spacing.smallest },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.smaller },
  name: { flex: 1 },
  portrait: { width: 28, height: 28 },
});
