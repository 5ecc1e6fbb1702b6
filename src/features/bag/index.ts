import type { ComponentType } from 'react';
import { lazyComponent } from '@/ui/states/lazy-component';
import type { PromotionSheetProps } from './promotions/types';

export { useExpressArrival } from './delivery/use-express-arrival';
export { useServerTime } from './delivery/use-server-time';
export { CheckoutFooter } from './footer/CheckoutFooter';
export { FOOTER_TYPE_CHECKOUT_MAIN } from './footer/footer-press';
export { forgetEarlierAdd } from './moves/add-to-standard';
export { RedemptionOffersModule } from './offers/RedemptionOffersModule';
export { CvsSheet } from './scene/CvsSheet';
export { sectionsOf } from './scene/sections';
export { CartInformationModule } from './summary/CartInformationModule';

/** Render it for as long as it is open; its code is loaded at the first time. */
export const PromotionBottomSheet: ComponentType<PromotionSheetProps> = lazyComponent(
  () => import('./promotions/PromotionBottomSheet'),
);
export { LinePromotions } from './lines/LinePromotions';
export { DeliveryProductsListModule } from './sections/DeliveryProductsListModule';
