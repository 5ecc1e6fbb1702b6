import { isProductionBuild } from '@/basics/is-production-build';
import type { Feature } from '@/navigation/features';
import { providerPages } from './provider-pages';
import { returnLinks } from './return/return-link';

/**
 * The way of a payment, folder by folder: `choose/` shows the ways to pay, `order/` places the order, `pay/` sends the
 * shopper to the provider, `return/` finds out whether it is paid, `show-result/` opens the page that says so. The
 * checkout begins one in its own `order/place-order.ts`, which calls `checkout-payment.ts`.
 */
export const payment: Feature = {
  name: 'payment',
  isUninterrupted: true,
  payments: providerPages,
  links: [...returnLinks],
  routes: {
    ...(!isProductionBuild() && { CardKitDouble: () => import('./screens/CardKitDouble') }),
    TolvarypayCardNamePage: () => import('./screens/TolvarypayCardNamePage'),
    TolvarypaySetupSuccessPage: () => import('./screens/TolvarypaySetupSuccessPage'),
    CheckoutPaymentGateway: () => import('./screens/CheckoutPaymentGateway'),
    CheckoutFormPost: () => import('./screens/CheckoutFormPost'),
    CheckoutOVOPaymentGateway: () => import('./screens/CheckoutOVOPaymentGateway'),
    CheckoutThankyouBindCardSuccess: () => import('./screens/CheckoutThankyouBindCardSuccess'),
    CheckoutCitiPayAuthentication: () => import('./screens/CheckoutCitiPayAuthentication'),
    CheckoutCitiPaySmsVertification: () => import('./screens/CheckoutCitiPaySmsVertification'),
    CitiPayOTP: () => import('./screens/CitiPayOTP'),
    CheckoutCitiPayPointRedemption: () => import('./screens/CheckoutCitiPayPointRedemption'),
    CitiPaySuccessful: () => import('./screens/CitiPaySuccessful'),
    CheckoutCitiPaySmsVertificationFail: () => import('./screens/CheckoutCitiPaySmsVertificationFail'),
    BankPromotionLanding: () => import('./screens/BankPromotionLanding'),
    BankPromotionLinkCard: () => import('./screens/BankPromotionLinkCard'),
  },
};
