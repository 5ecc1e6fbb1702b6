import { ApiEndpoints } from '@/network/api-endpoints';
import { type FormFile, fileForm } from '@/platform/file-form';
import { CartActions } from '@/store/cart/actions';
import { defineCalls, send } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';

interface Upload {
  /** Addresses of photos. */
  attachments?: string[];
  /** Pictures with their types; one at a time, `index` counts them. */
  fullData?: { uri: string; type?: string | null }[];
  index?: number;
}

/** The backend distinguishes the images of a prescription by their names. */
export function prescriptionFiles({ attachments, fullData, index }: Upload): FormFile[] {
  if (attachments) return attachments.map((uri, at) => ({ uri, type: 'image/jpeg', name: `image-${at}.jpg` }));
  return (fullData ?? []).map(({ uri, type }, at) => {
    const ending = /gif|png/i.exec(type ?? '')?.[0].toLowerCase() ?? 'jpg';
    return { uri, type: type ?? 'image/jpg', name: `image-${index ?? at}.${ending}` };
  });
}

/** The cart holds more pictures than at the press. */
function* findUploaded(run: Run<{ payload: { cartId?: string } }>): Steps<Reply | false> {
  const reply = yield* send(run, {
    record: ApiEndpoints.getPrescription,
    path: { cartId: run.payload.cartId },
    lists: ['prescription'],
  });
  return reply.data.prescription.length > (run.state.cart.prescription?.prescription?.length ?? 0) && reply;
}

interface Deletion {
  payload: { attachments: { code?: string } };
}

function* isDeleted(run: Run<Deletion>): Steps<boolean> {
  const { data } = yield* send(run, { record: ApiEndpoints.getPrescription, lists: ['prescription'] });
  return data.prescription.every(({ code }) => code !== run.payload.attachments.code);
}

/** Pictures of prescriptions, for carts with medicine and for orders. */
export const prescriptionCalls = defineCalls(CartActions, {
  postCartPrescription: {
    *steps(run): Steps<Reply> {
      const { cartId, ...upload } = run.payload;
      const data = yield fileForm('file', prescriptionFiles(upload));
      return yield* send(run, { record: ApiEndpoints.postPrescription, path: { cartId }, data });
    },
    afterLoss: { findResult: findUploaded },
    success: [
      dispatch(CartActions.postCartPrescriptionSuccess, 'copyWithUserAndMarket'),
      callback('payload.postCartPrescriptionSuccess'),
    ],
    failure: [callback('payload.postCartPrescriptionFailure', 'networkError')],
  },
  getCartPrescription: {
    record: ApiEndpoints.getPrescription,
    path: ({ payload }) => ({ cartId: payload?.cartId }),
    lists: ['prescription?'],
    success: [
      dispatch(CartActions.getCartPrescriptionSuccess, 'copyWithUserAndMarket'),
      callback('payload.getCartPrescriptionSuccess', 'body'),
    ],
    failure: [callback('payload.getCartPrescriptionFailure', 'networkError')],
  },
  deleteCartPrescription: {
    ...removal(
      {
        record: ApiEndpoints.deletePrescription,
        path: ({ payload }: Run<Deletion>) => ({ 'prescription.code': payload.attachments.code }),
      },
      isDeleted,
    ),
    success: [dispatch(CartActions.deleteCartPrescriptionSuccess), callback('payload.deleteCartPrescriptionSuccess')],
    failure: [
      dispatch(CartActions.deleteCartPrescriptionFailure, 'wrappedError'),
      callback('payload.deleteCartPrescriptionFailure', 'networkError'),
    ],
  },
  getOrderPrescription: {
    record: ApiEndpoints.getOrderPrescription,
    path: ({ payload }) => ({ orderId: payload.orderId }),
    success: [callback('payload.getOrderPrescriptionSuccess', 'body')],
    failure: [callback('payload.getOrderPrescriptionFailure', 'rawError')],
  },
});
