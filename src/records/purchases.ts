// What a member has bought besides online orders: in stores, and by subscription.
import type { MemberAddress } from './address';
import type { DeliveryMode, OrderEntryWsDTO } from './cart';
import type { PriceRecord } from './product';

export interface SoldLine {
  /** The product's code in the online shop. */
  productNumber?: string;
  productName?: string;
  productQuantity?: number;
}

/** One purchase at a store's till. */
export interface StoreOrder {
  code?: string;
  salesDate?: string;
  storeName?: string;
  orders?: SoldLine[];
}

export interface Receipt {
  /** The page that shows it. */
  URL?: string;
  displayTransDate?: string;
  brand?: string;
  storeName?: string;
  displaySalesAmt?: PriceRecord;
}

/** One delivery of a subscription. It has neither status nor number until it is ordered. */
export interface ChildOrder {
  orderStatus?: string;
  captureDate?: string;
  orderNumber?: string;
}

/** A subscription, for which the backend creates regular child orders. */
export interface MasterOrder {
  masterOrderCode?: string;
  orderEntry?: OrderEntryWsDTO;
  /** How many deliveries there are. */
  frequency?: number;
  /** "MONTHLY" */
  instanceType?: string;
  totalPrice?: PriceRecord;
  deliveryMode?: DeliveryMode;
  deliveryAddress?: MemberAddress;
  childOrderDataList?: ChildOrder[];
}

export interface MasterOrderPage {
  orders?: MasterOrder[];
  pagination?: { currentPage?: number; totalPages?: number };
}

export interface PlannedOrder {
  frequencyOfDelivery?: string;
  orderDate?: string;
  subscriptionPrice?: number | string;
  /** "SUCCESS" once it is ordered and paid. */
  transactionStatus?: string;
  orderNumber?: string;
}

/** A subscription in Hong Kong's format. */
export interface SubscriptionRecord {
  subscriptionCode?: string;
  productImage?: string[];
  productName?: string;
  quantity?: number;
  subscriptionStatus?: string;
  nextOrderDate?: string;
  /** The orders so far. */
  showedSubscriptionOrder?: number;
  allSubscriptionOrder?: number;
  subscriptionTotalOrderPrice?: number | string;
  subscriptionPlanMappingDataList?: PlannedOrder[];
}
