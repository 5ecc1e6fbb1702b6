import { randomUUID } from 'node:crypto';
import type { Call, Calls } from '../call';
import { Refusal } from '../refusal';
import { isoTime } from '../shop/prices';
import { comments } from '../shop/texts';
import { variantOf } from './product';

const names = ['Jia', 'Somchai', 'Maria', 'Hui Min', 'Rizal', 'Linh', 'Kwok', 'Ayu', 'Pim', 'Daniel'];

const pageSize = 10;

/** Reviews written here, newest first, and those that the product came with. */
function reviewsOf(call: Call) {
  const { product } = variantOf(call.path.productCode);
  const written = call.shop.reviews.filter(({ productCode }) => productCode === product.code).reverse();
  const given = Array.from({ length: Math.min(product.reviews, 24) }, (_, at) => {
    const comment = comments[(at * 3 + product.rank) % comments.length];
    return {
      id: `${product.code}-${at}`,
      alias: names[(at * 7 + product.rank) % names.length],
      rating: comment?.stars,
      comment: comment && call.text(comment.text),
      date: isoTime(call.shop.now().getTime() - (at * 3 + 2) * 86_400_000),
    };
  });
  return [...written, ...given].map((review) => ({ headline: '', likeCount: 0, ...review }));
}

export const reviewCalls: Calls = {
  getProductReviewsApi: (call) => ({ reviews: reviewsOf(call) }),
  getProductPaginatedReviewsApi(call) {
    const all = reviewsOf(call);
    const page = Number(call.query.currentPage) || 0;
    const end = (page + 1) * pageSize;
    const stars = [1, 2, 3, 4, 5].map((star) => [
      `rating${star}Count`,
      all.filter(({ rating }) => rating === star).length,
    ]);
    return {
      reviews: all.slice(page * pageSize, end),
      ratingSummary: Object.fromEntries(stars),
      pagination: { page, hasNext: end < all.length, totalCount: all.length },
    };
  },
  submitProductReviewApi(call) {
    const { product } = variantOf(call.path.productCode);
    const { comment = '', alias = '' } = call.body;
    const rating = Number(call.body.rating);
    if (!(rating >= 1 && rating <= 5)) throw new Refusal('E140001', 'A review needs one to five stars');
    const review = {
      id: randomUUID(),
      productCode: product.code,
      author: call.member?.uid,
      alias,
      rating,
      comment,
      date: isoTime(call.shop.now()),
    };
    call.shop.reviews.push(review);
    return review;
  },
  userLikeAction: () => ({}),
};
