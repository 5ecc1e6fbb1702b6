import { ApiEndpoints } from '@/network/api-endpoints';
import { PaymentActions } from '@/store/payment/actions';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

const namedCart = ({ payload }: Run) => ({ cartId: payload?.memberCartId });
const card = ({ payload }: Run) => ({ paymentDetailsId: payload?.paymentDetailsId ?? '' });

/** The member's saved cards, and the one that a cart carries. */
export const savedCardCalls = defineCalls(PaymentActions, {
  getPaymentDetails: {
    record: ApiEndpoints.getPaymentDetailsApi,
    lists: ['payments'],
    query: ({ payload }) => ({ partnershipProgramName: payload?.partnershipProgramName || undefined }),
    success: [
      requireStillSignedIn,
      dispatch(PaymentActions.getPaymentDetailsSuccess, 'copy'),
      callback('onSuccess', 'body'),
    ],
    failure: [dispatch(PaymentActions.getPaymentDetailsFailure, 'wrappedError'), callback('onFailure')],
  },
  setCreditCard: {
    record: ApiEndpoints.setCreditCardApi,
    path: namedCart,
    query: card,
    success: [callback('onSuccess'), dispatch(PaymentActions.setCreditCardSuccess)],
    failure: [callback('onFailure', 'networkError'), dispatch(PaymentActions.setCreditCardFailure, 'wrappedError')],
  },
  deleteSelectedCreditCard: {
    record: ApiEndpoints.deleteSelectedCreditCardApi,
    path: namedCart,
    query: card,
    success: [callback('onSuccess'), dispatch(PaymentActions.deleteSelectedCreditCardSuccess)],
    failure: [
      callback('onFailure', 'networkError'),
      dispatch(PaymentActions.deleteSelectedCreditCardFailure, 'wrappedError'),
    ],
  },
  deleteCreditCard: {
    record: ApiEndpoints.deleteCreditCardApi,
    path: card,
    success: [dispatch(PaymentActions.deleteCreditCardSuccess), callback('payload.onSuccess')],
    failure: [
      dispatch(PaymentActions.deleteCreditCardFailure, 'wrappedError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
  setDefaultPaymentDetails: {
    record: ApiEndpoints.setDefaultPaymentDetailsApi,
    path: card,
    query: ({ payload }) => ({ paymentDetailsId: payload?.paymentDetailsId || undefined }),
    success: [dispatch(PaymentActions.setDefaultPaymentDetailsSuccess, () => ({})), callback('payload.onSuccess')],
    failure: [dispatch(PaymentActions.setDefaultPaymentDetailsFailure, 'wrappedError')],
  },
});
