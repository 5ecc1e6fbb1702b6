import type { Feature } from '@/navigation/features';

/** The product page, with its sheets and sub-pages. */
export const productDetail: Feature = {
  name: 'product-detail',
  routes: {
    ProductDetailPage: () => import('./screens/ProductDetailPage'),
    ImageEnlargePage: () => import('./screens/ImageEnlargePage'),
    PdpDispayColorSelectionSheet: () => import('./screens/PdpDispayColorSelectionSheet'),
    PdpDeliveryTimePage: () => import('./screens/PdpDeliveryTimePage'),
    PdpSupplierLandingPage: () => import('./screens/PdpSupplierLandingPage'),
    PdpPaymentTipsPage: () => import('./screens/PdpPaymentTipsPage'),
    PdpAtomeInstallationPlanPage: () => import('./screens/PdpAtomeInstallationPlanPage'),
    PdpAtomeLearnMorePage: () => import('./screens/PdpAtomeLearnMorePage'),
    PdpWhyNotTryPage: () => import('./screens/PdpWhyNotTryPage'),
    PdpRedemptionPage: () => import('./screens/PdpRedemptionPage'),
    PdpPromotionPage: () => import('./screens/PdpPromotionPage'),
  },
  opensOnTop: [
    'ProductDetailPage',
    'ImageEnlargePage',
    'PdpDispayColorSelectionSheet',
    'PdpDeliveryTimePage',
    'PdpSupplierLandingPage',
    'PdpPaymentTipsPage',
    'PdpWhyNotTryPage',
    'PdpRedemptionPage',
    'PdpPromotionPage',
  ],
};
