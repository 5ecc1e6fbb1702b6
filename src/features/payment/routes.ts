import type { CardPointLimits, CardPointRedemption } from '@/records/bank-offers';
import type { OrderRecord } from '@/records/order';
import type { PlaceOrderResponse } from '@/records/order-payment';
import type { PaymentFailure, ResultRoute } from './types';

export interface PaymentGatewayModel {
  /** 0 for a page that is opened by posting a form, empty for one that the app builds. */
  paymentType: 0 | '';
  urlStr: string;
  navigationTitle: string;
  /** The provider's form fields. */
  postData?: Record<string, string>;
  /** The app builds the page itself. */
  isWhiteLabel?: boolean;
}

export interface GatewayParams extends ResultRoute {
  paymentGatewayModel: PaymentGatewayModel;
  orderData: PlaceOrderResponse;
  // For a page that the app builds
  paymentMode?: string;
  totalPrice?: string;
}

interface FormPostParams {
  title: string;
  url: string;
  body: string;
  method: string;
  userAgent: string;
  modeCode: string;
  onClosed(finalUrl: string): void;
  orderNumber: string;
}

interface AboutOrder {
  orderDetailsData: OrderRecord;
}

declare module '@/navigation/routes' {
  interface Routes {
    CheckoutOVOPaymentGateway: GatewayParams;
    CheckoutPaymentGateway: GatewayParams;
    CheckoutFormPost: FormPostParams;
    /** Test builds only. */
    CardKitDouble: undefined;
    BankPromotionLanding: { code?: string } | undefined;
    BankPromotionLinkCard: undefined;
    CheckoutCitiPayAuthentication: AboutOrder;
    CheckoutCitiPaySmsVertification: AboutOrder;
    CheckoutCitiPayPointRedemption: AboutOrder;
    CitiPayOTP: AboutOrder & { mobileCountryCode: string; mobile: string };
    CitiPaySuccessful: { result?: CardPointRedemption; info?: CardPointLimits };
    CheckoutCitiPaySmsVertificationFail: { error: PaymentFailure; errorCode: string };
    CheckoutThankyouBindCardSuccess: { isSuccess: true };
  }
}
