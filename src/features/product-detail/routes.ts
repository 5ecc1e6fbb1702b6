import type { ParamsToCome } from '@/navigation/routes';
import type { ProductPromotion } from '@/records/product';
import type { ProductGalleryItem } from '@/rules/product/images';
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
    /** A plain picture needs only its `url`, which may be a data address. */
    ImageEnlargePage: { productImageData: ProductGalleryItem[]; currentPage?: number };
    PdpWhyNotTryPage: ParamsToCome;
    PdpSupplierLandingPage: ParamsToCome;
    PdpDeliveryTimePage: ParamsToCome;
    PdpRedemptionPage: ParamsToCome;
    PdpPromotionPage: { promotionData: ProductPromotion[] };
    PdpPaymentTipsPage: ParamsToCome;
    PdpAtomeInstallationPlanPage: ParamsToCome;
    PdpAtomeLearnMorePage: ParamsToCome;
    nununi_landing_page: ParamsToCome;
  }
}
