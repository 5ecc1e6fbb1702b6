import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    CheckoutOVOPaymentGateway: ParamsToCome;
    CheckoutPaymentGateway: ParamsToCome;
    BankPromotionLanding: ParamsToCome;
    BankPromotionLinkCard: ParamsToCome;
    CheckoutCitiPayAuthentication: ParamsToCome;
    CheckoutCitiPaySmsVertification: ParamsToCome;
    CheckoutCitiPayPointRedemption: ParamsToCome;
    CitiPayOTP: ParamsToCome;
    CitiPaySuccessful: ParamsToCome;
    CheckoutCitiPaySmsVertificationFail: ParamsToCome;
    CheckoutThankyouBindCardSuccess: ParamsToCome;
  }
}
