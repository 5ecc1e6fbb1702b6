import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    CouponDetailPage: { code: string };
    /** `linkData` is the start of the sale that a link names, in milliseconds. */
    FlashSale: { linkData?: string } | undefined;
    /** The products of a promotion tag or, without one, of a promotion. */
    PlpPromotionPage: { promotionTagCodes?: string; allPromotionCodes?: string; title?: string };
    HotPromotionDetail: { id: string };
    ECouponMain: ParamsToCome;
    GrabCouponPage: ParamsToCome;
    EStampMainPage: ParamsToCome;
    EStampCouponPage: ParamsToCome;
    EStampHistoryPage: ParamsToCome;
    EStampRedemptionCodePage: ParamsToCome;
    EStampDetailPage: ParamsToCome;
    PromotionLanding: ParamsToCome;
    PromotionMain: ParamsToCome;
    MemberPromotionDetail: ParamsToCome;
    promotion_coupoqrcode: ParamsToCome;
    BrandProductListPage: ParamsToCome;
  }
}
