import type { ParamsToCome } from '@/navigation/routes';
import type { OrderRecord } from '@/records/order';
import type { DeliveryScope } from './deliveries/deliveries';

interface OrderDetailsParams {
  orderCode?: string;
  /** The order, where the opener has loaded it already. */
  searchedOrderDatilData?: OrderRecord;
  /** Called once the order's status has changed. */
  onUpdateStatus?: () => void;
}

interface DeliveryParams extends DeliveryScope {
  orderDetailsData: OrderRecord;
}

declare module '@/navigation/routes' {
  interface Routes {
    my_account_orderhistory: undefined;
    digital_receipt: ParamsToCome;
    OrderHistoryDetailsPage: OrderDetailsParams;
    DeliveryAllItemPage: DeliveryParams;
    OrderHistoryDetailsPharmacyPage: ParamsToCome;
    OrderHistoryEnquiryPage: ParamsToCome;
    OrderHistoryEnquiryFormPage: ParamsToCome;
    my_account_history_returnitemspaystore: ParamsToCome;
    my_account_estory_reorder: DeliveryParams;
    ReorderPage: ParamsToCome;
    SubscriptionHistoryPage: ParamsToCome;
    OrderStatusTrackPage: { orderCode: string };
    SubscriptionHistoryList: ParamsToCome;
    SubscriptionHistoryDetail: ParamsToCome;
  }
}
