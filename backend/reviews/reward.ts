import { isoTime } from '../shop/prices';

const day = 86_400_000;

/** A card holder earns `points` for a comment of `length` characters, on an order of the last `days`. */
export const reward = { points: 50, length: 10, days: 30 };

export const isInTime = (placed: Date, now: Date): boolean => +now - +placed <= reward.days * day;

/** The same in the app's format. The campaign is always running. */
export const rewardConfiguration = (now: Date) =>
  Object.entries({
    'review.reward.value.2': reward.points,
    'CustomerReviewRewardCommentLengthValidator.comment.length': reward.length,
    'CustomerReviewRewardOrderCompleteDateValidator.day': reward.days,
    'CustomerReviewRewardOrderCompleteDateValidator.startDate': isoTime(+now - 120 * day),
    'CustomerReviewRewardOrderCompleteDateValidator.endDate': isoTime(+now + 30 * day),
  }).map(([key, value]) => ({ key, value: String(value) }));
