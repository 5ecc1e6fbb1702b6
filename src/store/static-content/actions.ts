import type { ContactUsEntry } from '@/records/contact-us';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = { getContactUsList: Callbacks<{ data?: ContactUsEntry[] } | undefined> };

export const { ActionTypes, Actions: StaticContentActions } = createActions({
  getStaticContentListCategory: ['params', 'onSuccess', 'onError'],
  getStaticContentListSuccessCategory: ['data'],
  getStaticContentListFailureCategory: ['error'],
  ...triplet('getContactUsList', ['onSuccess', 'onFailure']),
  ...triplet('getFaq', ['fields']),
}).typed<Requests>();
