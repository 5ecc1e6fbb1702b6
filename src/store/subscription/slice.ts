/*
 * Keeps the latest answers of the four subscription requests, each in its own field, with one
 * loading flag and one error for all of them. The handlers are built from a table that leads from
 * the type of a request to the field for its answer.
 */
import type { CartWsDTO } from '@/records/cart';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface SubscriptionState {
  loading: boolean;
  error: unknown;
  cartWsDTO?: CartWsDTO;
  /**
   * A list of carts, apart from the single cart that creating one returns.
   */
  cartListWsDTO?: { carts?: CartWsDTO[] };
  /** The answer to the product added last. */
  subscriptionCart?: unknown;
  subscriptionListWsDTO?: unknown;
}

export const initialState: SubscriptionState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<SubscriptionState>(
    {
      [ActionTypes.CREATE_SUBSCRIPTION_CART]: 'cartWsDTO',
      [ActionTypes.GET_SUBSCRIPTION_CART]: 'cartListWsDTO',
      [ActionTypes.ADD_SUBSCRIPTION_PRODUCT]: 'subscriptionCart',
      [ActionTypes.GET_SUBSCRIPTION_HISTORY_HK]: 'subscriptionListWsDTO',
    },
    'payload',
  ),
);
