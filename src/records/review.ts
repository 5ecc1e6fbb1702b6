import type { ProductWsDTO } from './product';

export interface ProductReview {
  id?: string | number;
  alias?: string;
  isShowMyName?: boolean;
  /** 1 to 5. */
  rating?: number;
  comment?: string;
  /** The comment with its keywords in `ctag` elements. */
  taggedComment?: string;
  /** ISO 8601. */
  date?: string;
  like?: number;
  /** Holds CUSTOMER_REVIEW when the member liked it. */
  likeActions?: string[];
  tags?: Partial<ReviewTag>;
  product?: ProductWsDTO;
}

export interface ReviewTag {
  tagId: string | number;
  name?: string;
  count?: number;
}

export interface RatingSummary {
  rating1Count?: number;
  rating2Count?: number;
  rating3Count?: number;
  rating4Count?: number;
  rating5Count?: number;
}

export interface ReviewPagination {
  /** From 0. */
  page?: number;
  hasNext?: boolean;
  totalCount?: number;
}

export interface PaginatedReviewList {
  reviews?: ProductReview[];
  tags?: ReviewTag[];
  ratingSummary?: RatingSummary;
  pagination?: ReviewPagination;
}

/** A product that a member has bought and not reviewed yet. */
export interface PendingReview {
  orderId?: string;
  orderDateTime?: string;
  addedDate?: string;
  rewardAvailable?: boolean;
  product?: ProductWsDTO;
}

export interface PendingReviewList {
  reviews?: PendingReview[];
  pagination?: ReviewPagination;
}

/** One product's review as an order's review request carries it. */
export interface OrderReviewItem {
  alias?: string;
  comment?: string;
  headline?: string;
  isShowMyName?: boolean;
  productCode: string;
  rating: number;
}

export interface ReviewAchievementRecord {
  /** A number of reviews for the type REVIEW_CREATION, of likes for any other. */
  value?: number | string;
  achievementType?: string;
}

/** What the member has written about products, or products that have no review yet: the request says which. */
export interface MemberReviewList {
  reviews?: (ProductReview & PendingReview)[];
  pagination?: ReviewPagination;
}
