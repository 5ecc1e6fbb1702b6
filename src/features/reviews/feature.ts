/*
 * Maps each route name to a function that imports its screen, so a screen's module is requested
 * only when that function is called. The names in opensOnTop repeat keys of routes, so a route
 * that is renamed has to change in both lists.
 */
import type { Feature } from '@/navigation/features';

/** Reading and writing reviews: of a product, of what a member bought, and the medals for them. */
export const reviews: Feature = {
  name: 'reviews',
  routes: {
    ProductReviewListPage: () => import('./screens/ProductReviewListPage'),
    ProductReviewListPageHK: () => import('./screens/ProductReviewListPageHK'),
    PdpWriteReviewPage: () => import('./screens/PdpWriteReviewPage'),
    PhysicalStoreOrderReview: () => import('./screens/PhysicalStoreOrderReview'),
    my_account_ratingreview: () => import('./screens/OrderReviews'),
    PendingReviews: () => import('./screens/PendingReviewsPage'),
    my_account_ratingreview_details: () => import('./screens/ReviewHistoryDetails'),
    'my-account|my-account/ratingreview/edit': () => import('./screens/RatingReviews'),
    // offerReviewAchievement navigates here by this name, with the medal's value and
    // achievementType as parameters.
    ReviewAchievement: () => import('./screens/ReviewAchievement'),
  },
  opensOnTop: [
    'ProductReviewListPage',
    'ProductReviewListPageHK',
    'PdpWriteReviewPage',
    'PhysicalStoreOrderReview',
    'my_account_ratingreview_details',
    'my-account|my-account/ratingreview/edit',
  ],
};
