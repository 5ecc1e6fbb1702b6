import type { MemberAddress } from '@/records/address';
import type { DeliveryMode, DeliveryModeList } from '@/records/cart';
import type { StoreRecord } from '@/records/store';
import { createReducer, failure, fetching } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes as StoreTypes } from '../store/actions';
import { ActionTypes } from './actions';
import { modesOfMarket } from './modes-of-market';

export interface DeliveryState {
  loading: boolean;
  error: unknown;
  /** A choice of delivery is on its way to the backend. */
  isSettingMode: boolean;
  /** The modes that the cart can use in each zone, as the market offers them. */
  allDeliveryModes?: DeliveryModeList;
  deliveryModeOfCart?: { deliveryModes?: DeliveryMode[] };
  deliveryAddressList?: { addresses?: MemberAddress[] };
  getLastusedAddressReponse?: MemberAddress;
  getLastusedStoreReponse?: StoreRecord;
}

export const initialState: DeliveryState = { loading: false, error: null, isSettingMode: false };

export const reducer = createReducer(initialState, {
  ...requestHandlers<DeliveryState>(
    {
      [ActionTypes.REMOVE_DELIVERY_MODE]: null,
      [ActionTypes.GET_DELIVERY_MODE_OF_CART]: 'deliveryModeOfCart',
      [ActionTypes.GET_ALL_DELIVERY_MODES_FOR_CART]: null,
      [ActionTypes.GET_DELIVERY_ADDRESS]: 'deliveryAddressList',
      [ActionTypes.SET_DELIVERY_ADDRESS]: null,
      [ActionTypes.REMOVE_DELIVERY_ADDRESS_OF_CART]: null,
      [ActionTypes.GET_LASTUSED_STORE]: 'getLastusedStoreReponse',
      [ActionTypes.GET_LASTUSED_ADDRESS]: 'getLastusedAddressReponse',
      [ActionTypes.GET_LASTUSED_BILLING_ADDRESS]: null,
    },
    'payload',
  ),
  [ActionTypes.SET_DELIVERY_MODE]: (state) => ({ ...fetching(state), isSettingMode: true }),
  [ActionTypes.SET_DELIVERY_MODE_SUCCESS]: (state) => ({ ...state, loading: false, isSettingMode: false }),
  [ActionTypes.SET_DELIVERY_MODE_FAILURE]: (state, action) => ({ ...failure(state, action), isSettingMode: false }),
  [ActionTypes.SET_BILLING_ADDRESS]: fetching,
  [ActionTypes.GET_ALL_DELIVERY_MODES_FOR_CART_SUCCESS]: (state, { payload }) => ({
    ...state,
    loading: false,
    allDeliveryModes: modesOfMarket(payload, state.deliveryModeOfCart?.deliveryModes),
  }),
  // They have their names in the language in which they were loaded. The next visit to the bag loads them again.
  [StoreTypes.SET_LANGUAGE]: (state) => ({ ...state, allDeliveryModes: undefined }),
});
