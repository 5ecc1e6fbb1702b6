export { offerReviewAchievement } from './offer-achievement';
