import type { OrderReviewItem } from '@/records/review';
import type { ProductReviewInput } from '@/store/product-review/actions';

export const COMMENT_LIMIT = 500;

/** A review while it is being written. */
export interface Draft {
  rating: number;
  comment: string;
  isShowName: boolean;
  showName: string;
}

export const newDraft = (showName = ''): Draft => ({ rating: 5, comment: '', isShowName: false, showName });

/** Adds a ready-made phrase, separated from the existing text. One that does not fit is not added in part. */
export function withPhrase(comment: string, phrase: string): string {
  const longer = `${comment}${/\S$/.test(comment) ? ' ' : ''}${phrase}`;
  return longer.trimEnd().length > COMMENT_LIMIT ? comment : longer.slice(0, COMMENT_LIMIT);
}

/** A hidden name is not sent. */
const aliasOf = ({ isShowName, showName }: Draft) => (isShowName ? showName : '');

export const productReviewOf = (draft: Draft): ProductReviewInput => ({
  comment: draft.comment,
  rating: draft.rating,
  isShowName: draft.isShowName,
  alias: aliasOf(draft),
});

export const orderReviewOf = (draft: Draft, productCode: string, orderCode: string): OrderReviewItem => ({
  alias: aliasOf(draft),
  comment: draft.comment,
  headline: `review-${productCode}-${orderCode}`,
  isShowMyName: draft.isShowName,
  productCode,
  rating: draft.rating,
});
