import type { CartWsDTO } from '@/records/cart';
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
    /** `onSubmitted` hears whether the details were saved, or the card was taken out of the cart. */
    CheckoutMemberInfoPage: { cart: CartWsDTO; onSubmitted(isConfirmed: boolean): void };
    CheckoutEVoucher: undefined;
    CheckoutECoupon: undefined;
    SelectEgift: undefined;
    CheckoutReceipt: { cartResponse: CartWsDTO };
    CheckoutThankyou: CheckoutThankyouParams | undefined;
    CheckoutInformation: { type: DeliverySectionType; disablePDP?: boolean; supplierName?: string };
  }
}
