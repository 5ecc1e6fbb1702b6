import type { Feature } from '@/navigation/features';

/** Coupons to grab, the member's coupon wallet and the stamp campaigns. */
export const promotions: Feature = {
  name: 'promotions',
  routes: {
    GrabCouponPage: () => import('./coupons/screens/GrabCouponPage'),
    CouponDetailPage: () => import('./coupons/screens/CouponDetailPage'),
    ECouponMain: () => import('./coupons/screens/ECouponMain'),
    EStampMainPage: () => import('./estamp/screens/EStampMainPage'),
    EStampCouponPage: () => import('./estamp/screens/EStampCouponPage'),
    EStampDetailPage: () => import('./estamp/screens/EStampDetailPage'),
    EStampHistoryPage: () => import('./estamp/screens/EStampHistoryPage'),
    EStampRedemptionCodePage: () => import('./estamp/screens/EStampRedemptionCodePage'),
  },
};
