import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { ProductReviewActions } from '@/store/product-review/actions';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { ReviewList } from '../list/ReviewList';
import { PdpRatingInReviewPage } from '../product/PdpRatingInReviewPage';
import { PlainReviewCard } from '../product/ReviewCards';
import { writeReview } from '../product/review-actions';
import { ratingPercentages, summaryOf } from '../product/review-texts';

/** All reviews of a product, to read. */
export default function ProductReviewListPage({ route }: ScreenProps<'ProductReviewListPage'>) {
  const { product } = route.params;
  const { code = '' } = product;
  // Not from the store, which contains the reviews of the last opened product page: maybe of one above this list.
  const load = useLoad(
    () => ask((done, failed) => ProductReviewActions.getProductReviewsList(code, done, failed)),
    code,
  );
  const reviews = load.data?.reviews ?? [];
  const shares = ratingPercentages(summaryOf(reviews), reviews.length);
  const summary = <PdpRatingInReviewPage product={product} shares={shares} totalCount={reviews.length} />;

  return (
    <Screen
      title={I18n.translate('pdp_reviews_title')}
      ground="page"
      scrolls={false}
      button={{
        label: I18n.translate('pdp_reviews_button_writeReview'),
        onPress: () => writeReview(product, load.reload),
      }}
    >
      <ReviewList
        load={load}
        rows={reviews}
        renderRow={(review) => <PlainReviewCard review={review} product={product} />}
        header={load.status === 'ready' && reviews.length > 0 ? summary : undefined}
        empty={{
          picture: PageImages.pdp_review_empty(),
          text: I18n.translate('pdp_reviews_label_emptyDesc'),
          testID: TestIds.viewEmptyReview,
        }}
      />
    </Screen>
  );
}
