import type { MemberAddress } from '@/records/address';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface AddressState {
  loading: boolean;
  error: unknown;
  data?: unknown;
  /** The delivery address that a cart used last. */
  addressWsDTO?: MemberAddress;
  /** The address that was created or loaded last. */
  address?: MemberAddress;
  /** The address book, or the billing addresses: whichever was loaded last. */
  addressList?: { addresses?: MemberAddress[] };
  /** The fields of the form, which the backend defines. */
  addressFormData: unknown;
}

export const initialState: AddressState = { loading: false, error: null, addressFormData: null };

export const reducer = createReducer(initialState, {
  ...requestHandlers<AddressState>({
    [ActionTypes.GET_ADDRESSES]: 'addressList',
    [ActionTypes.GET_ADDRESSES_BILLING]: 'addressList',
    [ActionTypes.POST_ADDRESSES]: 'address',
    [ActionTypes.GET_ADDRESSES_ADDRESS_ID]: 'address',
    [ActionTypes.PATCH_ADDRESSES_ADDRESS_ID]: 'data',
    [ActionTypes.DELETE_ADDRESSES_ADDRESS_ID]: 'data',
    [ActionTypes.GET_LASTUSED_DELIVERYADDRESS]: 'addressWsDTO',
    [ActionTypes.DELETE_ADDRESS_DELIVERY]: 'data',
    [ActionTypes.PUT_ADDRESS_DELIVERY]: 'data',
  }),
  [ActionTypes.UPDATE_REDUX_DATA]: (state, { param }) => (param ? { ...state, ...param } : state),
});
