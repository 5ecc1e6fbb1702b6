import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    my_account_orderhistory: ParamsToCome;
    digital_receipt: ParamsToCome;
    OrderHistoryDetailsPage: ParamsToCome;
    DeliveryAllItemPage: ParamsToCome;
    OrderHistoryDetailsPharmacyPage: ParamsToCome;
    OrderHistoryEnquiryPage: ParamsToCome;
    OrderHistoryEnquiryFormPage: ParamsToCome;
    my_account_history_returnitemspaystore: ParamsToCome;
    my_account_estory_reorder: ParamsToCome;
    ReorderPage: ParamsToCome;
    SubscriptionHistoryPage: ParamsToCome;
    OrderStatusTrackPage: ParamsToCome;
    SubscriptionHistoryList: ParamsToCome;
    SubscriptionHistoryDetail: ParamsToCome;
  }
}
