import type { CartWsDTO } from '@/records/cart';
import type { DeliverySectionType } from '@/rules/bag/delivery-groups';

/** Without any of them the page asks about the order that the shopper was paying last. */
export interface CheckoutThankyouParams {
  /** An order that is paid. */
  checkoutOrderNumber?: string;
  /** An order whose payment has failed. */
  orderNumber?: string;
  /** The payment has failed, and nobody says for which order. */
  hasFailed?: true;
  /** An order of which nobody knows yet whether it is paid. */
  unconfirmedOrderNumber?: string;
  /** The return from a provider's app, which the backend does not know about yet. */
  pspCode?: string;
  linkData?: string;
  /** The backend is still being asked, and its answer opens the page anew. */
  isPending?: true;
  /** Alipay did not confirm the payment. */
  isAlipay?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    CheckoutMain: { isSelectEgift?: boolean } | undefined;
    /** `onSubmitted` is told whether the details were saved, or the card was removed from the cart. */
    CheckoutMemberInfoPage: { cart: CartWsDTO; onSubmitted(isConfirmed: boolean): void };
    CheckoutEVoucher: undefined;
    CheckoutECoupon: undefined;
    SelectEgift: undefined;
    CheckoutReceipt: { cartResponse: CartWsDTO };
    CheckoutThankyou: CheckoutThankyouParams | undefined;
    CheckoutInformation: { type: DeliverySectionType; disablePDP?: boolean; supplierName?: string };
  }
}
