import { ScanAndGoApi } from '@/network/scan-and-go-api';
import { ScanAndGoActions } from '@/store/scan-and-go/actions';
import { type CallRow, defineCalls } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

/** Only the body is passed on: the answer and the error both contain the request, with its key or its token. */
const row = (request: (run: Run) => Promise<Reply>): CallRow => ({
  *steps(run): Steps {
    return yield request(run);
  },
  success: [callback('onSuccess', 'copy')],
  failure: [callback('onFailure')],
});

export const ScanAndGoSaga = defineCalls(ScanAndGoActions, {
  getScanAndGoToken: row(({ payload }) => ScanAndGoApi.getToken(payload)),
  setScanAndGoStore: row(({ payload }) => ScanAndGoApi.getStore(payload.storeCode, payload.token)),
  getScanAndGoPaymentMethods: row(({ payload }) => ScanAndGoApi.getPaymentMethods(payload.token)),
});
