import type { ParamsToCome } from '@/navigation/routes';
import type { DeliverySectionType } from '@/rules/bag/delivery-groups';

/** With neither a paid order nor a provider's return, the page tells of a failed payment. */
export interface CheckoutThankyouParams {
  /** An order that is paid. */
  checkoutOrderNumber?: string;
  /** An order whose payment has failed. */
  orderNumber?: string;
  /** The return from a provider's app, which the backend has yet to hear of. */
  pspCode?: string;
  linkData?: string;
  /** Alipay did not confirm the payment. */
  isAlipay?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    CheckoutMain: { isSelectEgift?: boolean } | undefined;
    CheckoutMemberInfoPage: ParamsToCome;
    CheckoutEVoucher: ParamsToCome;
    CheckoutECoupon: ParamsToCome;
    CheckoutReceipt: ParamsToCome;
    CheckoutThankyou: CheckoutThankyouParams | undefined;
    CheckoutInformation: { type: DeliverySectionType; disablePDP?: boolean; supplierName?: string };
  }
}
