import type { SagStoreReply, SagTokenReply, SagVisitor } from '@/records/scan-and-go';
import { createActions } from '../create-actions';
import type { Answered, Done } from '../request-types';

type Answers<Result> = [onSuccess?: Answered<Result>, onFailure?: Done];

type Requests = {
  getScanAndGoToken: [payload: SagVisitor, ...Answers<SagTokenReply>];
  setScanAndGoStore: [payload: { storeCode: string; token: string }, ...Answers<SagStoreReply>];
  loadScanAndGoPage: [payload: { address: string }, ...Answers<void>];
};

const request = ['payload', 'onSuccess', 'onFailure'] as const;

/** Results come through the callbacks alone: a visit ends with its screen, and no slice keeps its token. */
export const { Actions: ScanAndGoActions } = createActions({
  getScanAndGoToken: request,
  setScanAndGoStore: request,
  loadScanAndGoPage: request,
}).typed<Requests>();
