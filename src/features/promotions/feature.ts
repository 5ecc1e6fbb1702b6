import { DateUtils } from '@/basics/date-utils';
import type { Feature } from '@/navigation/features';
import { type ForLink, linkTo } from '@/navigation/link-to';
import { codeIn } from '@/navigation/parse-link';

const storeCoupon: ForLink<'promotion_coupoqrcode'> = (id) => /^\d/.test(id) && { couponId: Number.parseInt(id, 10) };
/** Links contain the start of a sale as a date or in milliseconds. */
const sale: ForLink<'FlashSale'> = (id) => ({
  ...(id && { linkData: /^\d{5,}/.exec(id)?.[0] ?? String(DateUtils.convertISO8601ToTimestamp(id)) }),
});

/** Offers and flash sales, coupons for online orders and for stores, and the stamp campaigns. */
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
    FlashSale: () => import('./flash-sale/screens/FlashSale'),
    promotion_coupoqrcode: () => import('./mcoupon/screens/MCouponCodePage'),
    PromotionMain: () => import('./promotion/screens/PromotionMain'),
    HotPromotionDetail: () => import('./promotion/screens/HotPromotionDetail'),
    MemberPromotionDetail: () => import('./promotion/screens/MemberPromotionDetail'),
    PlpPromotionPage: () => import('./promotion/screens/PlpPromotionPage'),
    PromotionLanding: () => import('./promotion/screens/PromotionLanding'),
    BrandProductListPage: () => import('./promotion/screens/BrandProductListPage'),
  },
  opensOnTop: [
    'CouponDetailPage',
    'EStampCouponPage',
    'EStampDetailPage',
    'promotion_coupoqrcode',
    'HotPromotionDetail',
    'MemberPromotionDetail',
    'PlpPromotionPage',
  ],
  links: [
    linkTo('HPD', 'HotPromotionDetail', (id) => ({ id: codeIn(id) })),
    linkTo('PLPT', 'PlpPromotionPage', (promotionTagCodes) => ({ promotionTagCodes })),
    linkTo('FLASHSALE', 'FlashSale', sale),
    { ...linkTo('MCOUP', 'promotion_coupoqrcode', storeCoupon), isForMembers: true },
    linkTo('GRABCOUPON', 'GrabCouponPage'),
  ],
};
