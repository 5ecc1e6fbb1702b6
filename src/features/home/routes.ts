import type { Advertisement } from '@/records/advertisement';
import type { GrabCouponVoucher } from '@/records/coupon';

export interface HomeParams {
  /** The sign-in opens over the home at once. */
  signIn?: boolean;
  /** The name of the tab to open, from the layout. */
  homeTabName?: string;
  /** Offers `voucher` in a pop-up. */
  isShowGrabCouponPopUp?: boolean;
  voucher?: GrabCouponVoucher;
}

export interface AdPopupParams {
  data?: Advertisement;
  /** Offers the coupon of `redeemCouponId`; only used together with `data`. */
  showRedeemPopup?: boolean;
  redeemCouponId?: string;
  /** Runs after the coupon was redeemed; the pop-up then stays. */
  redeemCouponSuccCallack?: () => void;
  /** Offers `voucher`. */
  isGrabCouponPopUp?: boolean;
  voucher?: GrabCouponVoucher;
}

declare module '@/navigation/routes' {
  interface Routes {
    Home: HomeParams | undefined;
    HomeAdPopupPage: AdPopupParams;
    // No screen uses these yet.
    HomeTutorialPage: undefined;
  }
}
