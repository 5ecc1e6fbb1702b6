import type { Feature } from '@/navigation/features';

/** What a member has bought: following, cancelling and repeating orders. */
export const orders: Feature = {
  name: 'orders',
  routes: {
    my_account_orderhistory: () => import('./screens/OrderHistory'),
    OrderHistoryDetailsPage: () => import('./screens/OrderHistoryDetailsPage'),
    DeliveryAllItemPage: () => import('./screens/DeliveryAllItemPage'),
    my_account_estory_reorder: () => import('./screens/OrderHistoryReorderPage'),
    OrderStatusTrackPage: () => import('./screens/OrderStatusTrackPage'),
  },
};
