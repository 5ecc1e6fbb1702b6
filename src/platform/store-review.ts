import * as StoreReview from 'expo-store-review';

/** The dialog in which the phone's app store asks for a review. The phone decides whether it shows. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => StoreReview.isAvailableAsync().catch(() => false),
  request: (): Promise<void> => StoreReview.requestReview().catch(() => undefined),
};
