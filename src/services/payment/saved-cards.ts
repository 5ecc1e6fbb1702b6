import { isNotFound } from '@/basics/outcome';
import { ApiEndpoints } from '@/network/api-endpoints';
import { PaymentActions } from '@/store/payment/actions';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

const namedCart = ({ payload }: Run<{ payload: { memberCartId?: string } }>) => ({ cartId: payload.memberCartId });
const card = ({ payload }: Run<{ payload: { paymentDetailsId?: string } }>) => ({
  paymentDetailsId: payload.paymentDetailsId ?? '',
});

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
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [callback('onSuccess'), dispatch(PaymentActions.setCreditCardSuccess)],
    failure: [callback('onFailure', 'networkError'), dispatch(PaymentActions.setCreditCardFailure, 'wrappedError')],
  },
  deleteSelectedCreditCard: {
    record: ApiEndpoints.deleteSelectedCreditCardApi,
    path: namedCart,
    query: card,
    afterLoss: { sendAgain: 'It removes the choice.', isDone: isNotFound },
    success: [callback('onSuccess'), dispatch(PaymentActions.deleteSelectedCreditCardSuccess)],
    failure: [
      callback('onFailure', 'networkError'),
      dispatch(PaymentActions.deleteSelectedCreditCardFailure, 'wrappedError'),
    ],
  },
  deleteCreditCard: {
    record: ApiEndpoints.deleteCreditCardApi,
    path: card,
    afterLoss: { sendAgain: 'It names the card.', isDone: isNotFound },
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
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(PaymentActions.setDefaultPaymentDetailsSuccess, () => ({})), callback('payload.onSuccess')],
    failure: [dispatch(PaymentActions.setDefaultPaymentDetailsFailure, 'wrappedError')],
  },
});
