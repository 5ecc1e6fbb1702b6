import type { Feature } from '@/navigation/features';

/** From the bag to the placed order. */
export const checkout: Feature = {
  name: 'checkout',
  routes: {
    CheckoutThankyou: () => import('./screens/CheckoutThankyou'),
    CheckoutMain: () => import('./screens/CheckoutMain'),
    CheckoutInformation: () => import('./screens/CheckoutInformation'),
  },
};
