import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: CountryActions } = createActions({
  ...triplet('getCountryList', null, ['param']),
  // Spelt as its service reads it.
  ...triplet('getCountryRegionList', ['countyIso'], ['param']),
  updateNormalData: ['param'],
});
