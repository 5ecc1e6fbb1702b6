import { isProductionBuild } from '@/basics/is-production-build';
import type { Feature } from '@/navigation/features';
import { returnLinks } from './results/return-link';

/** The payment methods, and the flow of a placed order to its provider and back. */
export const payment: Feature = {
  name: 'payment',
  isUninterrupted: true,
  payments: ['CheckoutPaymentGateway', 'CheckoutFormPost', 'CheckoutOVOPaymentGateway'],
  links: [...returnLinks],
  routes: {
    ...(!isProductionBuild() && { CardKitDouble: () => import('./one-click/double/CardKitDouble') }),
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
