import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: StoreActions } = createActions({
  setRegion: ['region'],
  setLanguage: ['language'],
  setTessapassRegion: ['tessapassRegion'],
  ...triplet('fetchBaseSites', ['payload']),
  ...triplet('fetchLanguages', ['payload']),
  ...triplet('fetchBaseStores', ['payload']),
});
