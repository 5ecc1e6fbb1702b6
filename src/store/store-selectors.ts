import { marketLanguages } from './market-languages';
import type { RootState } from './root-reducer';

export const StoreSelectors = {
  language: (state: RootState) => state.store.language,
  getFilteredLanguageList: marketLanguages,

  // No screen uses these yet.
  /** The market that the shopper is in, the empty text before one is chosen. */
  baseSiteId: (state: RootState) => state.store.region,
  /** The cart could be picked up in Macau. */
  isZoneDeliveryModeMacauEnabled: (state: RootState): boolean =>
    Boolean(
      state.delivery.allDeliveryModes?.zoneDeliveryModeValues?.some((value) =>
        value.deliveryMode?.code?.includes('MacauPickupExpressDelivery'),
      ),
    ),
};
