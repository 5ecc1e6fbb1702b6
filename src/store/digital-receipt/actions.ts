import type { userWsDTO } from '@/records/member';
import type { Receipt } from '@/records/purchases';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getDigitalReceiptList: [
    payload: { currentPage?: number },
    ...Callbacks<{ DRInfos?: Receipt[] } | undefined, unknown>,
  ];
  patchDigitalReceiptFlag: [submitData: Pick<userWsDTO, 'preferencesInformation'>, ...Callbacks<unknown, unknown>];
};

export const { ActionTypes, Actions: DigitalReceiptActions } = createActions({
  ...triplet('getDigitalReceiptList', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('patchDigitalReceiptFlag', ['submitData', 'onSuccess', 'onFailure']),
}).typed<Requests>();
