import type { ComponentPage } from '@/records/page-component';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getPageComponentList: [keyType: string, code?: string, ...Callbacks<{ data?: ComponentPage[] }, unknown>];
};

export const { ActionTypes, Actions: PageComponentActions } = createActions({
  ...triplet('getPageComponentList', ['keyType', 'code', 'onSuccess', 'onFailure']),
}).typed<Requests>();
