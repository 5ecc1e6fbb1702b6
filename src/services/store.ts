import { ApiEndpoints } from '@/network/api-endpoints';
import { StoreActions } from '@/store/store/actions';
import { defineCalls } from './engine/define-calls';
import { callback, dispatch } from './engine/steps';

export const StoreSaga = defineCalls(StoreActions, {
  fetchBaseSites: {
    mode: 'latest',
    record: ApiEndpoints.getBaseSites,
    success: [dispatch(StoreActions.fetchBaseSitesSuccess, 'body'), callback('payload.onSuccess')],
    failure: [
      dispatch(StoreActions.fetchBaseSitesFailure, 'networkError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
  fetchBaseStores: {
    mode: 'latest',
    record: ApiEndpoints.getBaseStores,
    success: [dispatch(StoreActions.fetchBaseStoresSuccess, 'body')],
    failure: [dispatch(StoreActions.fetchBaseStoresFailure, 'rawError')],
  },
  fetchLanguages: {
    mode: 'latest',
    record: ApiEndpoints.getLanguages,
    success: [dispatch(StoreActions.fetchLanguagesSuccess, 'body'), callback('payload.onSuccess')],
    failure: [
      dispatch(StoreActions.fetchLanguagesFailure, 'networkError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
});
