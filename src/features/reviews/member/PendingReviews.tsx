/*
 * Lists the products that still wait for the member's review, in a standard and an enhanced form.
 * The standard form loads everything at once into the store and reads it from there, while the
 * enhanced one collects pages through useReviewPages. Both can start from rows handed in by the
 * caller and turn to the backend as soon as reloads is no longer 0. Both report their total to the
 * tab's title and leave the drawing to PendingList, where a press on a row opens the editor.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { PendingReview, PendingReviewList } from '@/records/review';
import { ask } from '@/store/ask';
import { OrderReviewActions } from '@/store/order-review/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { type Load, useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { type Paging, ReviewList } from '../list/ReviewList';
import { useReviewPages } from '../list/use-review-pages';
import { orderLabel, orderTime } from '../OrderHeader';
import { ProductLine } from '../ProductLine';
import { type TabProps, useCountReport } from './tabs';

interface Props extends TabProps {
  /** Shown instead of the backend's list, until the first review makes them outdated. */
  order?: PendingReview[];
  /**
   * Travels with the navigation to the editor's page, so it is called from there and not from this
   * list.
   */
  showThank(): void;
}

/** The standard list of products that wait for a review: all at once, from the store. */
export function usePendingReviews({ order, reloads }: Pick<Props, 'order' | 'reloads'>) {
  // Rows that were handed in count only while reloads is 0. After the first written review it
  // becomes 1, and the backend's list replaces them.
  const orderReviews = reloads === 0 ? order : undefined;
  const stored = useAppSelector(({ orderReview }) => orderReview.unreviewedOrderListResponse);
  const load = useLoad(async () => {
    // With rows handed in nothing is requested. Otherwise the answer is not used here: the rows
    // are read from the store by the selector above.
    if (!orderReviews) await ask((done, failed) => OrderReviewActions.getCustomerUnreviewedOrder({}, done, failed));
  }, reloads);
  // Rows that were handed in have no pagination, so the total stays undefined and tabTitle shows
  // the label without a number.
  const list: PendingReviewList | undefined = orderReviews ? { reviews: orderReviews } : stored;
  return { load, rows: list?.reviews ?? [], totalCount: list?.pagination?.totalCount };
}

export function PendingReviews({ onCount, showThank, ...source }: Props) {
  const { totalCount, ...list } = usePendingReviews(source);
  // The total is passed on only once the list is ready, so the tab doesn't lose its number during
  // a reload. onCount is a dependency of the effect behind this: a caller that creates a new
  // function on each render gets the count reported each time.
  useCountReport(onCount, totalCount, list.load.status === 'ready');
  return <PendingList {...list} showThank={showThank} namesOrders />;
}

/** The enhanced list: page by page. */
export function PendingReviewsHK({ order, reloads, onCount, showThank }: Props) {
  const { totalCount, ...list } = useReviewPages<PendingReview>(async (page) => {
    // An answer without pagination has no next page, so the rows handed in are the whole list and
    // reaching its end asks for nothing.
    if (order && reloads === 0) return { reviews: order };
    // The same action serves SubmittedReviewsHK with isReviewed true. Here the result is taken
    // from the promise, not from the store.
    return ask<PendingReviewList>((onSuccess, onFailure) =>
      OrderReviewActions.getCustomerReviewed({ isReviewed: false, page, onSuccess, onFailure }),
    );
  }, reloads);
  useCountReport(onCount, totalCount, list.load.status === 'ready');
  return <PendingList {...list} showThank={showThank} />;
}

/**
 * Without paging, as in the standard list, ReviewList asks for no further pages and draws no foot.
 */
interface ListProps extends Pick<Props, 'showThank'> {
  load: Load;
  rows: PendingReview[];
  paging?: Paging;
  namesOrders?: boolean;
}

export function PendingList({ showThank, namesOrders, ...list }: ListProps) {
  // Sent once when the list is mounted. The empty dependencies keep reloads and further pages from
  // sending it again.
  useEffect(() => {
    const event = FaEventName.MY_ACCOUNT_REVIEW;
    FaEventLog.sendFAEventLog(event, { eventCategory: 'Interaction', eventAction: event });
  }, []);

  function renderRow(order: PendingReview) {
    const { product, orderId, orderDateTime, rewardAvailable } = order;
    // The whole pending review goes along as a parameter, so the editor's page receives its
    // product and order with it.
    const open = () =>
      NavigationService.push('my-account|my-account/ratingreview/edit', { order, rewardAvailable, showThank });
    // Two lines, the order's label above its time. The enhanced list leaves them out.
    const detail = namesOrders ? `${orderLabel(orderId)}\n${orderTime(orderDateTime)}` : undefined;
    return (
      <CustomTouchableOpacity role="link" onPress={open}>
        <Card>
          <ProductLine
            product={product}
            name={product?.name || 'NA'}
            detail={detail}
            fallback={OrderHistoryImages.ic_enquiry()}
          >
            <View style={styles.stars}>
              {[1, 2, 3, 4, 5].map((star) => (
                <AppImage key={star} source={OrderHistoryImages.icon_blank_star()} style={styles.star} />
              ))}
            </View>
          </ProductLine>
        </Card>
      </CustomTouchableOpacity>
    );
  }

  // ReviewList takes testID out of this object and sets it on the view around the message.
  const empty = {
    picture: OrderHistoryImages.ic_no_orders(),
    text: I18n.translate('orderReview_label_noPendingReviews'),
    testID: TestIds.myBagTextEmpty,
  };
  return <ReviewList {...list} renderRow={renderRow} empty={empty} />;
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', gap: Spacing.smallest },
  star: { width: 22, height: 22 },
});
