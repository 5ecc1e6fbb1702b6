import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    ReviewAchievement: { value: unknown; achievementType?: string };
    ProductReviewListPage: ParamsToCome;
    ProductReviewListPageHK: ParamsToCome;
    PdpWriteReviewPage: ParamsToCome;
    PhysicalStoreOrderReview: ParamsToCome;
    my_account_ratingreview: ParamsToCome;
    my_account_ratingreview_details: ParamsToCome;
    'my-account|my-account/ratingreview/edit': ParamsToCome;
  }
}
