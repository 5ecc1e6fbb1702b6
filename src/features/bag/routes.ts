import type { ParamsToCome } from '@/navigation/routes';
export interface BagParams {
  showBackButton?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    Cart: BagParams | undefined;
    /** The bag as a page over another, where `Cart` is the tab. */
    checkout_my_cart: BagParams | undefined;
    MyBagFreeSample: undefined;
    MyBagEditPage: ParamsToCome;
    SaveForLater: ParamsToCome;
    MyBagYouMayAlsoLikeProductList: ParamsToCome;
    RedemptionOffer: ParamsToCome;
    ExpressToStandardBag: ParamsToCome;
    StandardToExpressBag: ParamsToCome;
    my_account_wishlistdetail: ParamsToCome;
  }
}
