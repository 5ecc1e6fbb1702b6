import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: AdvertisementActions } = createActions({
  ...triplet('getAdvertisementList', ['payload', 'getAdSuccess', 'getAdFail']),
});
