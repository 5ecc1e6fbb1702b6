import type { ProductWsDTO } from '@/records/product';
import { createReducer, failure } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface FreeSampleState {
  loading: boolean;
  error: unknown;
  /** What the bag offers for the current cart. */
  freeSampleList?: { products?: ProductWsDTO[] };
}

export const initialState: FreeSampleState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  ...requestHandlers<FreeSampleState>({ [ActionTypes.GET_FREE_SAMPLE_LIST]: 'freeSampleList' }, 'payload'),
  // The bag keeps their place until it knows that there are none.
  [ActionTypes.GET_FREE_SAMPLE_LIST_FAILURE]: (state, action) => ({
    ...failure(state, action),
    freeSampleList: state.freeSampleList ?? {},
  }),
});
