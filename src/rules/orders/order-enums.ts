/** Every status that an order, a shipment or a return can have; key and value are the same. */
const statuses = [
  'APPROVED',
  'APPROVING',
  'CANCELLED',
  'CANCELLING',
  'CANCEL_REQUESTED',
  'CANCEL_REQUEST_EXTRACTED',
  'CHECKED_INVALID',
  'COLLECTED',
  'COMPLETED',
  'CONFIRMING',
  'CONSIGNMENT_END',
  'CREATED',
  'CS_WORKING',
  'CUSTREJECT',
  'DELIVERED',
  'DELIVERY_CONFIRM',
  'DELIVERY_FAILURE',
  'DRAFT',
  'FRAUD_CHECKED',
  'IN_RETURN_PROGRESS',
  'KIOSK_EXTRACTED',
  'NO_SHOW',
  'ORDER_EXTRACTED',
  'ORDER_PLACED',
  'ORDER_RECEIVED',
  'ORDER_RETURNED',
  'ORDER_SPLIT',
  'PACKING',
  'PAID',
  'PARTIAL_ORDER',
  'PAYMENT_REVERSAL_FAILED',
  'PAYMENT_REVERSED',
  'PENDING_APPROVAL',
  'PENDING_KIOSK_PAYMENT',
  'PICKPACK',
  'PICKUP_COMPLETE',
  'PICK_FAIL',
  'PLCREATIONFAILURE',
  'PLREJECT',
  'PRESCRIPTION_CHECKED',
  'PROCESSING',
  'READY_FOR_PICKUP',
  'READY_FOR_STORE_PICKUP',
  'READY_TO_COLLECT',
  'RECEIVED',
  'RECEIVING',
  'REJECTED',
  'RETURNING',
  'REVERSING_PAYMENT',
  'REVIEWED',
  'REVIEWING',
  'SHIPPED',
  'SHIPPING',
  'STORE_PICKED_UP',
  'SUSPENDED',
  'WAITING',
  'WAIT_FRAUD_MANUAL_CHECK',
] as const;

export type OrderHistoryStatusType = (typeof statuses)[number];
export const OrderHistoryStatusType = Object.fromEntries(statuses.map((status) => [status, status])) as {
  readonly [Status in OrderHistoryStatusType]: Status;
};

/** How an order reaches the shopper. `CCE` is the ordinary pick-up here; as a mode code "CCE" is the express one. */
export const OrderHistoryDeliveryType = {
  HomeDelivery: 'HomeDelivery',
  HomeDeliveryExpress: 'HomeDeliveryExpress',
  CCE: 'CCE',
  CCEExpress: 'CCEExpress',
  CVS: 'CVS',
} as const;
export type OrderHistoryDeliveryType = keyof typeof OrderHistoryDeliveryType;

export const OrderHistoryCartType = {
  NON_VIRTUAL_PRODUCT: 'NON_VIRTUAL_PRODUCT',
  VIRTUAL_PRODUCT_ONLY: 'VIRTUAL_PRODUCT_ONLY',
} as const;

/** Standard and express home delivery, standard and express pick-up, and all others. */
export type DeliveryModeCode = 'HDS' | 'HDE' | 'CCS' | 'CCE' | '';
