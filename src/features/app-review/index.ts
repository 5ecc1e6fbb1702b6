export { InAppReview } from './in-app-review';
