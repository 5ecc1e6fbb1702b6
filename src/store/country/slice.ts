import type { Country, CountryRegion } from '@/records/address';
import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

export interface CountryState {
  countryList: Country[];
  regionList: CountryRegion[];
}

export const initialState: CountryState = { countryList: [], regionList: [] };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_COUNTRY_LIST_SUCCESS]: (state, { param }) => ({ ...state, countryList: param?.data }),
  [ActionTypes.GET_COUNTRY_REGION_LIST_SUCCESS]: (state, { param }) => ({ ...state, regionList: param?.data }),
  [ActionTypes.UPDATE_NORMAL_DATA]: (state, { param }) => ({ ...state, ...param }),
});
