import type { OrderRecord } from '@/records/order';
import type { PlannedOrder } from '@/records/purchases';
import type { DeliveryScope } from './deliveries/deliveries';
import type { EnquiryParams } from './open-enquiry';

interface OrderDetailsParams {
  orderCode?: string;
  /** The order, if the opener has already loaded it. */
  searchedOrderDatilData?: OrderRecord;
  /** Called with the updated order; without one everything must be reloaded. */
  onUpdateStatus?: (order?: OrderRecord) => void;
}

interface DeliveryParams extends DeliveryScope {
  orderDetailsData: OrderRecord;
}

declare module '@/navigation/routes' {
  interface Routes {
    my_account_orderhistory: undefined;
    digital_receipt: undefined;
    OrderHistoryDetailsPage: OrderDetailsParams;
    DeliveryAllItemPage: DeliveryParams;
    OrderHistoryEnquiryPage: EnquiryParams;
    OrderHistoryEnquiryFormPage: EnquiryParams;
    my_account_history_returnitemspaystore: {
      orderDetailsData: OrderRecord;
      isReviewReturnOrder: boolean;
      formId: string;
      /** The id of the line whose button was pressed. */
      entryNumber?: number;
    };
    my_account_estory_reorder: DeliveryParams;
    ReorderPage: undefined;
    SubscriptionHistoryPage: undefined;
    OrderStatusTrackPage: { orderCode: string };
    SubscriptionHistoryDetail: { subscriptionPlan: PlannedOrder[] };
    // No screen uses these yet.
    OrderHistoryDetailsPharmacyPage: undefined;
    SubscriptionHistoryList: undefined;
  }
}
