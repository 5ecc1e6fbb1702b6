/*
 * Lists the reviews that the member has already written, in a standard and an enhanced form. The
 * standard one loads all of them into the store; the enhanced one adds page after page and lets
 * the member like a review. Both load again when the member comes back to them, and report their
 * number for the tab's title. A like is sent first, then remembered on the device, and then the
 * list is refreshed to show it.
 */
import { useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { PaginatedReviewList, ProductReview } from '@/records/review';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { OrderReviewActions } from '@/store/order-review/actions';
import { PdpActions } from '@/store/pdp/actions';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { useOnReturn, useOnUncovered } from '@/ui/layout/use-on-return';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { likeRequest, rememberLike } from '../likes';
import { ReviewList } from '../list/ReviewList';
import { useReviewPages } from '../list/use-review-pages';
import { EnhancedGivenCard, GivenCard } from './GivenCards';
import { type TabProps, useCountReport } from './tabs';

/**
 * A function, so the text is translated at each render and not once when the module loads.
 */
const empty = () => ({
  picture: PageImages.productReview(),
  text: I18n.translate('myAccount_ratings_no_reviews'),
  testID: TestIds.myBagTextEmpty,
});

/** The standard list of the member's reviews: all at once, from the store. */
export function SubmittedReviews({ reloads, onCount }: TabProps) {
  const load = useLoad(
    () => ask((done, failed) => OrderReviewActions.getProductReviewByUsername({}, done, failed)),
    reloads,
  );
  // The fallback stays outside the selector: a new array made inside it would look like a changed
  // value at each run.
  const rows = useAppSelector(({ orderReview }) => orderReview.reviewListResponse?.reviews) ?? [];
  useOnReturn(load.refresh);
  // All rows arrive at once, so their number is the total. An empty list reports 0, not undefined.
  useCountReport(onCount, rows.length, load.status === 'ready');
  return <ReviewList load={load} rows={rows} renderRow={(review) => <GivenCard review={review} />} empty={empty()} />;
}

/**
 * The void drops what dispatch returns, because an effect may return only a cleanup function or
 * nothing.
 */
const askPersonalizedData = () => void dispatch(PdpActions.getPersonalizedData());

/** The enhanced list: page by page, with likes. */
export function SubmittedReviewsHK({ reloads, onCount }: TabProps) {
  const { totalCount, ...list } = useReviewPages<ProductReview>(
    (page) =>
      ask<PaginatedReviewList>((onSuccess, onFailure) =>
        OrderReviewActions.getCustomerReviewed({ isReviewed: true, page, onSuccess, onFailure }),
      ),
    reloads,
  );
  useCountReport(onCount, totalCount, list.load.status === 'ready');
  useEffect(askPersonalizedData, []);
  // After a refresh only the first page is shown, so a return from another app keeps the place.
  useOnUncovered(() => {
    askPersonalizedData();
    list.load.refresh();
  });

  // The order of the steps matters: if the request fails, neither the stored like nor the list
  // changes, and the failure is shown instead. The refresh is awaited inside underOverlay, so its
  // task ends only after the list has been asked for again.
  const like = useOneAtATime(({ id = '' }: ProductReview, isLiked: boolean) =>
    underOverlay(async () => {
      await ask((done, failed) => OrderReviewActions.postUserLikeUpdate(likeRequest(id, isLiked), done, failed));
      rememberLike(id, isLiked);
      await list.load.refresh();
    }).catch(showFailure),
  );

  const renderRow = (review: ProductReview) => (
    <EnhancedGivenCard review={review} onLike={(isLiked) => like(review, isLiked)} />
  );
  return <ReviewList {...list} renderRow={renderRow} empty={empty()} />;
}
