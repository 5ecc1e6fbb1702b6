import { currentStore, dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import type { ReviewLike } from '@/store/order-review/actions';

export const LIKE_TYPE = 'CUSTOMER_REVIEW';

export const likeRequest = (refId: ReviewLike['refId'], isLiked: boolean): ReviewLike => ({
  refId,
  type: LIKE_TYPE,
  action: isLiked ? 'like' : 'unlike',
});

/** A product's reviews don't contain who liked them, so the device stores the member's likes. */
export function rememberLike(id: ReviewLike['refId'], isLiked: boolean): void {
  const likes = currentStore.state()?.user.userLikeReviewList;
  dispatch(LoginActions.setUserLikeReviewList({ ...likes, [id]: isLiked }));
}
