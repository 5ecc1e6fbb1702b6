import type { Feature } from '@/navigation/features';
import { appReview } from './app-review/feature';
import { bag } from './bag/feature';

/** All features of the app: one line each. */
export const features: Feature[] = [appReview, bag];
