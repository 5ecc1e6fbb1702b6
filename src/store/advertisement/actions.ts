import type { Advertisement } from '@/records/advertisement';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getAdvertisementList: [wanted: { type?: string }, ...Callbacks<{ data?: Advertisement[] }, unknown>];
};

export const { ActionTypes, Actions: AdvertisementActions } = createActions({
  ...triplet('getAdvertisementList', ['payload', 'getAdSuccess', 'getAdFail']),
}).typed<Requests>();
