import { createActions, triplet } from '../create-actions';

type Requests = {
  getCountryList: [];
  getCountryRegionList: [countyIso: string];
};

export const { ActionTypes, Actions: CountryActions } = createActions({
  ...triplet('getCountryList', null, ['param']),
  // Spelt as its service reads it.
  ...triplet('getCountryRegionList', ['countyIso'], ['param']),
  updateNormalData: ['param'],
}).typed<Requests>();
