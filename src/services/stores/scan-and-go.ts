import { ScanAndGoApi } from '@/network/scan-and-go-api';
import { ScanAndGoActions } from '@/store/scan-and-go/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, type Steps } from '../engine/steps';

/** Only the body is passed on: the answer and the error both contain the request, with its key or its token. */
const answers = { success: [callback('onSuccess', 'copy')], failure: [callback('onFailure')] };

export const ScanAndGoSaga = defineCalls(ScanAndGoActions, {
  getScanAndGoToken: {
    isRead: true,
    *steps({ payload }): Steps {
      return yield ScanAndGoApi.getToken(payload);
    },
    ...answers,
  },
  setScanAndGoStore: {
    *steps({ payload }): Steps {
      return yield ScanAndGoApi.getStore(payload.storeCode, payload.token);
    },
    ...answers,
    afterLoss: { sendAgain: 'It names the same store' },
  },
  loadScanAndGoPage: {
    isRead: true,
    *steps({ payload }): Steps {
      return yield ScanAndGoApi.loadPage(payload.address);
    },
    success: [callback('onSuccess')],
    failure: [callback('onFailure')],
  },
});
