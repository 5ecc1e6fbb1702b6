import type { SagVisitor } from '@/records/scan-and-go';
import { ask } from '@/store/ask';
import { ScanAndGoActions } from '@/store/scan-and-go/actions';

const nothing = () => undefined;

/** The calls to the Scan and Go backend. A failure resolves with undefined. */
export const ScanAndGoRequests = {
  getToken: (visitor: SagVisitor) =>
    ask((done, failed) => ScanAndGoActions.getScanAndGoToken(visitor, done, failed)).catch(nothing),

  getStore: (storeCode: string, token: string) =>
    ask((done, failed) => ScanAndGoActions.setScanAndGoStore({ storeCode, token }, done, failed)).catch(nothing),

  canLoad: (address: string) =>
    ask((done, failed) => ScanAndGoActions.loadScanAndGoPage({ address }, done, failed)).then(
      () => true,
      () => false,
    ),
};
