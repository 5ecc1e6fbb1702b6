import { ApiEndpoints } from '@/network/api-endpoints';
import { DigitalReceiptActions } from '@/store/digital-receipt/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

export const DigitalReceiptListSaga = defineCalls(DigitalReceiptActions, {
  getDigitalReceiptList: {
    mode: 'latest',
    record: ApiEndpoints.getDigitalReceiptApi,
    path: ({ payload }) => ({ currentPage: payload?.currentPage ?? 1 }),
    success: [callback('onSuccess', 'body'), dispatch(DigitalReceiptActions.getDigitalReceiptListSuccess, 'copy')],
    failure: [
      dispatch(DigitalReceiptActions.getDigitalReceiptListFailure, 'wrappedError'),
      callback('onFailure', 'rawError'),
    ],
  },
  patchDigitalReceiptFlag: {
    mode: 'latest',
    record: ApiEndpoints.patchDigitalReceiptFlagApi,
    data: ({ request }) => request.submitData,
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
    afterLoss: { sendAgain: 'The choice is set, not switched.' },
  },
});
