import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    CheckoutMain: ParamsToCome;
    CheckoutMemberInfoPage: ParamsToCome;
    CheckoutEVoucher: ParamsToCome;
    CheckoutECoupon: ParamsToCome;
    CheckoutReceipt: ParamsToCome;
    CheckoutThankyou: ParamsToCome;
    CheckoutInformation: ParamsToCome;
  }
}
