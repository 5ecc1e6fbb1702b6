import type { Feature } from '@/navigation/features';

/** What a member has bought: following, cancelling, returning and repeating orders; store purchases and subscriptions. */
export const orders: Feature = {
  name: 'orders',
  routes: {
    my_account_orderhistory: () => import('./screens/OrderHistory'),
    OrderHistoryDetailsPage: () => import('./screens/OrderHistoryDetailsPage'),
    DeliveryAllItemPage: () => import('./screens/DeliveryAllItemPage'),
    my_account_estory_reorder: () => import('./screens/OrderHistoryReorderPage'),
    OrderStatusTrackPage: () => import('./screens/OrderStatusTrackPage'),
    digital_receipt: () => import('./screens/DigitalReceipt'),
    my_account_history_returnitemspaystore: () => import('./screens/OrderHistoryReturnPage'),
    OrderHistoryDetailsPharmacyPage: () => import('./screens/OrderHistoryDetailsPharmacyPage'),
    OrderHistoryEnquiryPage: () => import('./screens/OrderHistoryEnquiryPage'),
    OrderHistoryEnquiryFormPage: () => import('./screens/OrderHistoryEnquiryFormPage'),
    ReorderPage: () => import('./screens/ReorderPage'),
    SubscriptionHistoryPage: () => import('./screens/SubscriptionHistoryPage'),
    SubscriptionHistoryList: () => import('./screens/SubscriptionHistoryList'),
    SubscriptionHistoryDetail: () => import('./screens/SubscriptionHistoryDetail'),
  },
  opensOnTop: [
    'OrderHistoryDetailsPage',
    'DeliveryAllItemPage',
    'OrderStatusTrackPage',
    'SubscriptionHistoryDetail',
    'my_account_estory_reorder',
    'my_account_history_returnitemspaystore',
    'OrderHistoryEnquiryPage',
    'OrderHistoryEnquiryFormPage',
  ],
};
