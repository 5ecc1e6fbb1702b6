import { Vaz2uzApis } from '@/network/endpoints/feature-records';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { type CallRequest, type CallRow, defineCalls, send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

// These only answer through their callbacks; errors are passed on unchanged, with the backend's own details.
const failure = [callback('onFailure', 'rawError')];

/** The partner's calls: an answer without a body is a failure. */
const partner = (request: CallRequest): CallRow => ({
  ...request,
  mode: 'latest',
  check: (reply) => Boolean(reply?.data),
  success: [callback('onSuccess', 'body')],
  failure,
});

/** The chain's own calls. Their callers read the status too. */
const own = (request: CallRequest): CallRow => ({
  path: ({ payload }) => payload,
  ...request,
  mode: 'latest',
  success: [callback('onSuccess', 'response')],
  failure,
});

const schedulePush = (record: CallRequest['record']): CallRow =>
  own({ record, data: ({ payload }) => ({ type: 'DOC_2_US', cartId: payload?.cartId }) });

function* loadAllOrders(run: Run): Steps {
  const orders: unknown[] = [];
  let pages = 1;
  for (let currentPage = 0; currentPage < pages; currentPage += 1) {
    const { baseSiteId } = run.payload;
    const { data } = yield* send(run, { record: Vaz2uzApis.getOrders, path: { baseSiteId, currentPage } });
    orders.push(...(data?.orders ?? []));
    pages = Number.parseInt(data?.pagination?.totalPages, 10) || pages;
  }
  return { data: orders };
}

/** Tele-consultation, and the prescription that it puts into the express cart. */
export const Vaz2uzSaga = defineCalls(Vaz2uzActions, {
  cancelDoctorOrder: partner({
    record: Vaz2uzApis.postVendorCancelOrder,
    data: ({ payload: { SessionId, PrescriptionCode, CancelReason } }) => ({
      SessionId,
      PrescriptionCode,
      CancelReason,
    }),
  }),
  getDoctorAvailability: partner({
    record: Vaz2uzApis.postStartMedicationApproval,
    data: ({ payload }) => ({
      SessionId: payload.sessionId,
      StoreId: payload.storeId,
      UserIdentifier: payload.hashedId,
    }),
  }),
  getDoctorPrescriptionDetail: partner({
    record: Vaz2uzApis.getPrescriptionDetails,
    data: ({ payload }) => ({ prescriptionCode: payload.prescriptionCode }),
  }),
  getDoctorPrescriptionUrl: partner({
    record: Vaz2uzApis.getViewPrescription,
    data: ({ payload }) => ({ prescriptionCode: payload.prescriptionCode }),
  }),

  getHybrisAllOrders: { mode: 'latest', steps: loadAllOrders, success: [callback('onSuccess', 'body')], failure },
  setHybrisPrescriptionCart: own({
    record: Vaz2uzApis.postEPrescriptionBatch,
    data: ({ payload }) => ({ orderEntries: payload.orderEntries }),
  }),
  removeHybrisPrescriptionCart: own({ record: Vaz2uzApis.deleteEPrescription, data: {} }),
  restoreHybrisSaveForLater: own({ record: Vaz2uzApis.postRestoreSaveForLater, data: {} }),
  getHybrisRefreshPickUpStore: own({ record: Vaz2uzApis.getRefreshPickUpStore }),
  getHybrisStoreDetail: {
    ...own({ record: Vaz2uzApis.getStoreDetail }),
    success: [callback('onSuccess', 'body')],
  },

  createCmsSchedulePush: schedulePush(Vaz2uzApis.postCreateSchedulePush),
  deleteCmsSchedulePush: schedulePush(Vaz2uzApis.postDeleteSchedulePush),
});
