/*
 * Maps the checkout's route names to functions that import their screens dynamically. A screen's
 * module is therefore requested only when its function is called, and loading this record does not
 * by itself load any of the screens.
 */
import type { Feature } from '@/navigation/features';

/** From the bag to the placed order. */
export const checkout: Feature = {
  name: 'checkout',
  isUninterrupted: true,
  payments: ['CheckoutThankyou'],
  routes: {
    CheckoutThankyou: () => import('./screens/CheckoutThankyou'),
    CheckoutMain: () => import('./screens/CheckoutMain'),
    CheckoutMemberInfoPage: () => import('./screens/CheckoutMemberInfoPage'),
    CheckoutEVoucher: () => import('./screens/CheckoutEVoucher'),
    CheckoutECoupon: () => import('./screens/CheckoutECoupon'),
    SelectEgift: () => import('./screens/SelectEgift'),
    CheckoutReceipt: () => import('./screens/CheckoutReceipt'),
    CheckoutInformation: () => import('./screens/CheckoutInformation'),
  },
};
