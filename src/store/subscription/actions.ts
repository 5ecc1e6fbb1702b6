/*
 * Declares the requests about subscription carts, their products and the subscription history. The
 * slice stores the answers of all four; adding a product and reading the history also take
 * callbacks, for a caller that has to go on from the result.
 */
import type { CartModification, OrderEntryWsDTO } from '@/records/cart';
import type { SubscriptionRecord } from '@/records/purchases';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  createSubscriptionCart: [payload: { baseSiteId: string; userId: string; toMergeCartGuud?: string; fields?: string }];
  getSubscriptionCart: [
    payload: {
      baseSiteId: string;
      userId: string;
      savedCartsOnly?: boolean;
      currentPage?: number;
      pageSize?: number;
      fields?: string;
    },
  ];
  /**
   * The result may be undefined, so `onSuccess` must check it before reading the modification.
   */
  addSubscriptionProduct: [
    payload: { parameters: Partial<OrderEntryWsDTO>; callGetACart?: boolean },
    ...Callbacks<CartModification | undefined, unknown>,
  ];
  getSubscriptionHistoryHk: [
    payload?: { currentPage?: number; pageSize?: number },
    ...Callbacks<{ subscriptionHistories?: SubscriptionRecord[] } | undefined, unknown>,
  ];
};

/**
 * The last list of each triplet names the field in which the success action carries its answer.
 * The slice passes the same name, "payload", to its handlers, so a new name is needed in both
 * places.
 */
export const { ActionTypes, Actions: SubscriptionActions } = createActions({
  ...triplet('createSubscriptionCart', ['payload'], ['payload']),
  ...triplet('getSubscriptionCart', ['payload'], ['payload']),
  ...triplet('addSubscriptionProduct', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getSubscriptionHistoryHk', ['payload', 'onSuccess', 'onFailure'], ['payload']),
}).typed<Requests>();
