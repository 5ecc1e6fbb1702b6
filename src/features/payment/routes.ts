import type { ParamsToCome } from '@/navigation/routes';
import type { PlaceOrderResponse } from '@/records/order-payment';
import type { ResultRoute } from './dispatch/types';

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
}

declare module '@/navigation/routes' {
  interface Routes {
    CheckoutOVOPaymentGateway: GatewayParams;
    CheckoutPaymentGateway: GatewayParams;
    CheckoutFormPost: FormPostParams;
    /** Test builds only. */
    CardKitDouble: undefined;
    BankPromotionLanding: { code?: string } | undefined;
    BankPromotionLinkCard: ParamsToCome;
    CheckoutCitiPayAuthentication: ParamsToCome;
    CheckoutCitiPaySmsVertification: ParamsToCome;
    CheckoutCitiPayPointRedemption: ParamsToCome;
    CitiPayOTP: ParamsToCome;
    CitiPaySuccessful: ParamsToCome;
    CheckoutCitiPaySmsVertificationFail: ParamsToCome;
    CheckoutThankyouBindCardSuccess: { isSuccess: true };
  }
}
