import type { CategoryRecord } from '@/records/catalogue';
import type { PaymentDeliveryOption, ProductPromotion, ProductWsDTO } from '@/records/product';
import type { RecommendInfo } from '@/records/product-page';
import type { ProductGalleryItem } from '@/rules/product/images';
import type { OpenPage } from './page/use-product-page';
export interface ProductPageParams {
  /** The base product. */
  productCode: string | undefined;
  /** The variant that is selected at first. */
  variantCode?: string;
  /** The page was opened by the link to a review that someone shared. */
  shareReviewComment?: boolean;
  /** For analytics: the list in which the product was pressed, and who recommended it. */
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
    PdpWhyNotTryPage: {
      products?: ProductWsDTO[];
      recommendInfo?: RecommendInfo;
      /** The product that they are compared with, and the number of its reviews. */
      pdpData?: ProductWsDTO;
      reviewCount?: number;
    };
    /** `productPage` returns the page that opened it. */
    PdpDispayColorSelectionSheet: { productPage: () => OpenPage };
    PdpSupplierLandingPage: { supplierCode?: string; supplierName?: string; selectedCategory?: CategoryRecord };
    PdpDeliveryTimePage: {
      paymentDeliveryData?: PaymentDeliveryOption[];
      /** In place of the methods while they are still loading. */
      product?: ProductWsDTO;
      preOrderDeliveryDate?: string;
    };
    PdpRedemptionPage: { redemptionData?: ProductWsDTO[] | Record<number, ProductWsDTO>; isFromCart?: boolean };
    PdpPromotionPage: { promotionData: ProductPromotion[] };
    PdpPaymentTipsPage: { productCode?: string };
    PdpAtomeInstallationPlanPage: undefined;
    // No screen uses these yet.
    PdpAtomeLearnMorePage: undefined;
  }
}
