import type { ProductWsDTO } from '@/records/product';

export interface BagParams {
  showBackButton?: boolean;
  /** Opened from the skin analysis: the sign-in is told so. */
  isSkinAnalyzer?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    Cart: BagParams | undefined;
    /** The bag as a page over another, where `Cart` is the tab. */
    checkout_my_cart: BagParams | undefined;
    MyBagFreeSample: undefined;
    MyBagEditPage: undefined;
    SaveForLater: undefined;
    MyBagYouMayAlsoLikeProductList: { productlist?: ProductWsDTO[] } | undefined;
    ExpressToStandardBag: undefined;
    StandardToExpressBag: undefined;
    // No screen uses these yet.
    RedemptionOffer: undefined;
  }
}
