import type { ParamsToCome } from '@/navigation/routes';
export interface ProductPageParams {
  /** The base product. */
  productCode: string | undefined;
  /** The variant that is chosen at first. */
  variantCode?: string;
  /** The page was reached by the link to a review that someone shared. */
  shareReviewComment?: boolean;
  /** For analytics: the list that the product was pressed in, and who recommended it. */
  listId?: string;
  listName?: string;
  prevPageId?: string;
  prevPageTitle?: string;
  productFeature?: string;
  recommendData?: unknown;
}

declare module '@/navigation/routes' {
  interface Routes {
    ProductDetailPage: ProductPageParams;
    ImageEnlargePage: ParamsToCome;
    PdpWhyNotTryPage: ParamsToCome;
    PdpSupplierLandingPage: ParamsToCome;
    PdpDeliveryTimePage: ParamsToCome;
    PdpRedemptionPage: ParamsToCome;
    PdpPromotionPage: ParamsToCome;
    PdpPaymentTipsPage: ParamsToCome;
    PdpAtomeInstallationPlanPage: ParamsToCome;
    PdpAtomeLearnMorePage: ParamsToCome;
    nununi_landing_page: ParamsToCome;
  }
}
