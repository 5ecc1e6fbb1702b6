import type { StaticContentEntry } from '@/records/app-config';
import type { ContactUsEntry } from '@/records/contact-us';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getStaticContentListCategory: [
    wanted: { category: string; mcouponId?: string | number },
    ...Callbacks<{ data?: StaticContentEntry[] }>,
  ];
  getContactUsList: Callbacks<{ data?: ContactUsEntry[] } | undefined>;
  getFaq: [fields: string];
};

export const { ActionTypes, Actions: StaticContentActions } = createActions({
  getStaticContentListCategory: ['params', 'onSuccess', 'onError'],
  getStaticContentListSuccessCategory: ['data'],
  getStaticContentListFailureCategory: ['error'],
  ...triplet('getContactUsList', ['onSuccess', 'onFailure']),
  ...triplet('getFaq', ['fields']),
}).typed<Requests>();
