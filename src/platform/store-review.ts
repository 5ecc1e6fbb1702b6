import * as StoreReview from 'expo-store-review';

/** The phone's dialog for a review in its app store. The phone decides whether it shows. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => StoreReview.isAvailableAsync().catch(() => false),
  request: (): Promise<void> => StoreReview.requestReview().catch(() => undefined),
};
