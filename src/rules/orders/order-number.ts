import type { Order } from './delivery-kind';

/** The order's id for the backend. */
export const getOrderCode = (order: Order): string | undefined => order?.code;
/** The order number that the shopper sees. */
export const getOrderCodeWithDisplayCode = (order: Order): string | undefined =>
  order?.displayCode ?? order?.trimmedCode ?? order?.trimmedOrderCode ?? order?.code;
