import type { Rows } from '../page/types';

/** What draws each row. `row-order.ts` says which of them a cart gets, and in which order. */
export const rows: Rows = {
  // Products

  // Delivery

  // The member

  // Redemptions

  // Payment and what follows it
};
