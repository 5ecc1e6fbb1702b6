import type { Feature } from '@/navigation/features';
import { InAppReview } from './in-app-review';

/** Asks shoppers who use the app a lot for a review in the phone's app store. */
export const appReview: Feature = { name: 'app-review', initStore: InAppReview.initStore };
