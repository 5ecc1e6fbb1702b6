import type { ParamsToCome } from '@/navigation/routes';
import type { GrabCouponVoucher } from '@/records/coupon';
import type { EStampCampaign } from '@/records/estamp-campaign';

declare module '@/navigation/routes' {
  interface Routes {
    CouponDetailPage: {
      /** Shows at once. Without it the coupon is looked up among those on offer, by its `code`. */
      voucher?: GrabCouponVoucher;
      code?: string;
      isGrabbed?: boolean;
      /** It is one of the member's own, which need not be on offer. */
      isECoupon_And_EVoucher?: boolean;
    };
    /** `linkData` is the start of the sale that a link names, in milliseconds. */
    FlashSale: { linkData?: string } | undefined;
    /** The products of a promotion tag or, without one, of a promotion. */
    PlpPromotionPage: { promotionTagCodes?: string; allPromotionCodes?: string; title?: string };
    HotPromotionDetail: { id: string };
    /** With `type` it leaves the vouchers out. */
    ECouponMain: { type?: 'COUPON' } | undefined;
    GrabCouponPage: undefined;
    /** Either names a campaign to open at once. */
    EStampMainPage: { accountId?: string; campaignID?: string } | undefined;
    EStampCouponPage: { item: EStampCampaign };
    EStampHistoryPage: undefined;
    EStampRedemptionCodePage: undefined;
    EStampDetailPage: { estampCampaignCode: string };
    PromotionLanding: ParamsToCome;
    PromotionMain: ParamsToCome;
    MemberPromotionDetail: ParamsToCome;
    promotion_coupoqrcode: ParamsToCome;
    BrandProductListPage: ParamsToCome;
  }
}
