import * as billFields from './bill-fields';
import { getOrderIsPartial, getSplitConsignmentEntry } from './consignments';
import { getOrderHistoryDeliveryMode, getOrderHistoryDeliveryType } from './delivery-kind';
import { OrderHistoryCartType, OrderHistoryDeliveryType, OrderHistoryStatusType } from './order-enums';
import * as orderFields from './order-fields';
import * as orderNumber from './order-number';
import * as paymentFields from './payment-fields';
import * as progressSteps from './progress-steps';
import { getLatestReturnRequest, getOrderIsReturned } from './returns';
import * as status from './status';
import * as statusColors from './status-colors';
import * as statusPictures from './status-pictures';
import * as statusTable from './status-table';
import * as statusTimes from './status-times';

export { OrderHistoryDeliveryType } from './order-enums';
export type { OrderPicture } from './status-pictures';

/**
 * Reads an order's record: its status as texts, colours, pictures and steps, and its single fields. Every rule returns
 * an empty value for missing data.
 */
export const OrderHistoryHelper = {
  OrderHistoryCartType,
  getOrderHistoryDeliveryType,
  ...billFields,
  ...orderFields,
  ...orderNumber,
  ...paymentFields,
  ...progressSteps,
  ...status,
  ...statusColors,
  ...statusPictures,
  ...statusTable,
  ...statusTimes,

  // Callers import these directly.
  OrderHistoryStatusType,
  OrderHistoryDeliveryType,
  getOrderHistoryDeliveryMode,
  getLatestReturnRequest,
  getSplitConsignmentEntry,
  getOrderIsPartial,

  // No screen uses these yet.
  getOrderIsReturned,
};
