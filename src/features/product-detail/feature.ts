import type { Feature } from '@/navigation/features';

/** The product page, with its sheets and sub-pages. */
export const productDetail: Feature = {
  name: 'product-detail',
  routes: {
    ProductDetailPage: () => import('./screens/ProductDetailPage'),
    ImageEnlargePage: () => import('./screens/ImageEnlargePage'),
    PdpPromotionPage: () => import('./screens/PdpPromotionPage'),
  },
};
