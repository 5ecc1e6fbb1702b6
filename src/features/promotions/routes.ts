import type { GrabCouponVoucher } from '@/records/coupon';
import type { EStampCampaign } from '@/records/estamp-campaign';
import type { PageComponentVO } from '@/records/page-component';
import type { PromotionTabKey } from './promotion/promotion-tabs';

/** The promotion's record, or its `id` for an opener that has none. */
type PromotionParams = { data?: PageComponentVO; id?: string | number };

declare module '@/navigation/routes' {
  interface Routes {
    CouponDetailPage: {
      /** Shown at once. Without it the coupon is looked up among the available ones, by its `code`. */
      voucher?: GrabCouponVoucher;
      code?: string;
      isGrabbed?: boolean;
      /** It is one of the member's own, which may no longer be available. */
      isECoupon_And_EVoucher?: boolean;
    };
    /** `linkData` is the start of the sale in a link, in milliseconds. */
    FlashSale: { linkData?: string | number } | undefined;
    /** The products of a promotion tag or, without one, of a promotion. */
    PlpPromotionPage: { promotionTagCodes?: string; allPromotionCodes?: string; title?: string } | undefined;
    HotPromotionDetail: PromotionParams;
    /** With `type` it leaves the vouchers out. */
    ECouponMain: { type?: 'COUPON' } | undefined;
    GrabCouponPage: undefined;
    /** Either identifies a campaign to open at once. */
    EStampMainPage: { accountId?: string; campaignID?: string } | undefined;
    EStampCouponPage: { item: EStampCampaign };
    EStampHistoryPage: undefined;
    EStampDetailPage: { estampCampaignCode: string };
    PromotionMain: { selectedPageKey?: PromotionTabKey } | undefined;
    MemberPromotionDetail: PromotionParams;
    /** A store coupon and its code for the till. */
    promotion_coupoqrcode: { couponId: number };
    BrandProductListPage: undefined;
    // No screen uses these yet.
    EStampRedemptionCodePage: undefined;
    PromotionLanding: undefined;
  }
}
