import type { Feature } from '@/navigation/features';

/** How an order reaches the shopper: the delivery methods, addresses, stores and time slots. */
export const delivery: Feature = {
  name: 'delivery',
  routes: {
    CheckoutDelivery: () => import('./screens/CheckoutDelivery'),
    CheckoutStandardDelivery: () => import('./screens/CheckoutStandardDelivery'),
    CheckoutClickCollectStoreLocator: () => import('./screens/CheckoutClickCollectStoreLocator'),
    CheckoutClickCollectFilter: () => import('./screens/CheckoutClickCollectFilter'),
    SelectAddress: () => import('./screens/SelectAddress'),
    CheckoutAddressList: () => import('./screens/CheckoutAddressList'),
    CheckoutTimeslot: () => import('./screens/CheckoutTimeslot'),
    CheckoutSubscriptionTimeTable: () => import('./screens/CheckoutSubscriptionTimeTable'),
  },
  modules: {
    bag: {
      CheckoutCVSBottomSheet: () =>
        import('./convenience-store/CheckoutCVSBottomSheet').then((file) => ({ default: file.CheckoutCVSBottomSheet })),
    },
  },
};
