import { asList } from '@/basics/as-list';
import { Vaz2uzApis } from '@/network/endpoints/feature-records';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { cartAtBackend } from '../cart/cart-at-backend';
import type { AfterLoss } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Reply, Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

// These only answer through their callbacks; errors are passed on unchanged, with the backend's own details.
const failure = [callback('onFailure', 'rawError')];

/** The partner's calls: an answer without a body is a failure. */
const partner = {
  mode: 'latest' as const,
  check: (reply: Reply) => Boolean(reply?.data),
  success: [callback('onSuccess', 'body')],
  failure,
};

/** The chain's own calls. Their callers read the status too. */
const own = { mode: 'latest' as const, success: [callback('onSuccess', 'response')], failure };

const reminder: AfterLoss = { sendAgain: 'A cart has one reminder' };

const consultation = ({ payload }: Run<{ payload: { cartId?: string } }>) => ({
  type: 'DOC_2_US',
  cartId: payload?.cartId,
});

type OfCart = Run<{ payload: { baseSiteId: string; cartId?: string } }>;

function* hasNoPrescription(run: OfCart): Steps<boolean> {
  return !(yield* cartAtBackend(run, run.payload.cartId)).eprescriptionCode;
}

function* loadAllOrders(run: Run<{ payload: { baseSiteId: string } }>): Steps {
  const orders: unknown[] = [];
  let pages = 1;
  for (let currentPage = 0; currentPage < pages; currentPage += 1) {
    const { baseSiteId } = run.payload;
    const { data } = yield* send(run, { record: Vaz2uzApis.getOrders, path: { baseSiteId, currentPage } });
    orders.push(...asList(data?.orders));
    pages = Number(data?.pagination?.totalPages) || pages;
  }
  return { data: orders };
}

/** Tele-consultation, and the prescription that it puts into the express cart. */
export const Vaz2uzSaga = defineCalls(Vaz2uzActions, {
  cancelDoctorOrder: {
    ...partner,
    record: Vaz2uzApis.postVendorCancelOrder,
    data: ({ payload: { SessionId, PrescriptionCode, CancelReason } }) => ({
      SessionId,
      PrescriptionCode,
      CancelReason,
    }),
    afterLoss: { ignore: 'The medicine leaves the bag in any case, and the order then ends at the partner by itself' },
  },
  getDoctorAvailability: {
    isRead: true,
    ...partner,
    record: Vaz2uzApis.postStartMedicationApproval,
    data: ({ payload }) => ({
      SessionId: payload.sessionId,
      StoreId: payload.storeId,
      UserIdentifier: payload.hashedId,
    }),
  },
  getDoctorPrescriptionDetail: {
    ...partner,
    record: Vaz2uzApis.getPrescriptionDetails,
    data: ({ payload }) => ({ prescriptionCode: payload.prescriptionCode }),
  },
  getDoctorPrescriptionUrl: {
    ...partner,
    record: Vaz2uzApis.getViewPrescription,
    data: ({ payload }) => ({ prescriptionCode: payload.prescriptionCode }),
  },

  getHybrisAllOrders: {
    mode: 'latest',
    isRead: true,
    steps: loadAllOrders,
    success: [callback('onSuccess', 'body')],
    failure,
  },
  setHybrisPrescriptionCart: {
    ...own,
    record: Vaz2uzApis.postEPrescriptionBatch,
    path: ({ payload: { baseSiteId, cartId, ePrescriptionCode } }) => ({ baseSiteId, cartId, ePrescriptionCode }),
    data: ({ payload }) => ({ orderEntries: payload.orderEntries }),
    afterLoss: { sendAgain: 'The prescription replaces what lies in the bag' },
  },
  removeHybrisPrescriptionCart: {
    ...own,
    ...removal(
      { record: Vaz2uzApis.deleteEPrescription, path: ({ payload }: OfCart) => payload, data: {} },
      hasNoPrescription,
    ),
  },
  restoreHybrisSaveForLater: {
    ...own,
    record: Vaz2uzApis.postRestoreSaveForLater,
    path: ({ payload }) => payload,
    data: {},
    afterLoss: { sendAgain: 'What is back in the bag is not moved again' },
  },
  getHybrisRefreshPickUpStore: {
    ...own,
    record: Vaz2uzApis.getRefreshPickUpStore,
    path: ({ payload }) => payload,
  },
  getHybrisStoreDetail: {
    ...own,
    record: Vaz2uzApis.getStoreDetail,
    path: ({ payload }) => payload,
    success: [callback('onSuccess', 'body')],
  },

  createCmsSchedulePush: { ...own, record: Vaz2uzApis.postCreateSchedulePush, data: consultation, afterLoss: reminder },
  deleteCmsSchedulePush: { ...own, record: Vaz2uzApis.postDeleteSchedulePush, data: consultation, afterLoss: reminder },
});
