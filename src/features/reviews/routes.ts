import type { OrderRecord } from '@/records/order';
import type { ProductWsDTO } from '@/records/product';
import type { PendingReview, ReviewAchievementRecord } from '@/records/review';

declare module '@/navigation/routes' {
  interface Routes {
    ReviewAchievement: ReviewAchievementRecord;
    ProductReviewListPage: { product: ProductWsDTO };
    ProductReviewListPageHK: { product: ProductWsDTO };
    PdpWriteReviewPage: { product: ProductWsDTO; onWritten?: () => void };
    /** `product` is the answer of the product lookup. */
    PhysicalStoreOrderReview: { product: { data?: ProductWsDTO } };
    my_account_ratingreview:
      | {
          /** The tab to open with: 0 pending, 1 given. */
          selected?: number;
          /** Pending products from the opener, shown until the first review is written. */
          order?: PendingReview[];
        }
      | undefined;
    my_account_ratingreview_details: {
      orderHistoryDetails?: OrderRecord;
      /** The order is loaded by this code unless it is passed. */
      orderNo?: string;
      orderDateTime?: string;
    };
    'my-account|my-account/ratingreview/edit': {
      order: PendingReview;
      rewardAvailable?: boolean;
      showThank?: () => void;
    };
    // No screen uses these yet.
    /** Only the pending products, for an invitation to review one order. */
    PendingReviews: { order?: PendingReview[] } | undefined;
  }
}
