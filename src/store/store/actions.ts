/*
 * Declares the setters of the market, the language and the notification area, and the requests
 * that load sites, languages and base stores.
 */
import { createActions, triplet } from '../create-actions';
import type { Done, Failed } from '../request-types';

type Load = [payload?: { onSuccess?: Done; onFailure?: Failed }];
type Requests = { fetchBaseSites: Load; fetchLanguages: Load; fetchBaseStores: [] };

/**
 * These triplets have no third list: the slice reads their success answers from `data`, not from
 * `payload`.
 */
export const { ActionTypes, Actions: StoreActions } = createActions({
  setRegion: ['region'],
  setLanguage: ['language'],
  setStartLanguage: ['language'],
  setTessapassRegion: ['tessapassRegion'],
  ...triplet('fetchBaseSites', ['payload']),
  ...triplet('fetchLanguages', ['payload']),
  ...triplet('fetchBaseStores', ['payload']),
}).typed<Requests>();
