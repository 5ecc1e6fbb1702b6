import { ApiEndpoints } from '@/network/api-endpoints';
import { TransactionPasswordActions as Actions } from '@/store/transaction-password/actions';
import { defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';

/** Without an answer, or with a broken server, nobody knows whether there is a password. */
const checkFailure = ({ wrappedError, errorResponse }: Run) => ({
  ...wrappedError,
  isUnanswered: !errorResponse || errorResponse.status >= 500,
});

/** The six digits that guard the wallet. */
export const TransactionPasswordSaga = defineCalls(Actions, {
  // The outcome is the answer: the backend refuses when there is no password.
  getCheckTransactionPasswordIsSet: {
    mode: 'latest',
    record: ApiEndpoints.getCheckTransactionPasswordIsSet,
    ...outcome(Actions, 'getCheckTransactionPasswordIsSet'),
    failure: [
      dispatch(Actions.getCheckTransactionPasswordIsSetFailure, checkFailure),
      callback('onFailure', 'networkError'),
    ],
  },
  postCreatingTransactionPassword: {
    mode: 'latest',
    record: ApiEndpoints.creatingTransactionPassword,
    data: ({ payload }) => payload,
    ...outcome(Actions, 'postCreatingTransactionPassword'),
  },
  postValidateTransactionPassword: {
    mode: 'latest',
    record: ApiEndpoints.validateTransactionPassword,
    data: ({ payload }) => payload,
    ...outcome(Actions, 'postValidateTransactionPassword'),
  },
  putChangingTransactionPassword: {
    mode: 'latest',
    record: ApiEndpoints.changingTransactionPasswordAPI,
    data: ({ payload: { device, password, newPassword, passwordConfirm } }) => ({
      device,
      password,
      newPassword,
      passwordConfirm,
    }),
    ...outcome(Actions, 'putChangingTransactionPassword'),
  },
  postSendingResetTransactionPasswordEmail: {
    mode: 'latest',
    record: ApiEndpoints.postSendingResetTransactionPasswordEmail,
    data: {},
    ...outcome(Actions, 'postSendingResetTransactionPasswordEmail'),
  },
  postResetTransactionPassword: {
    mode: 'latest',
    record: ApiEndpoints.postResetTransactionPassword,
    data: ({ request }) => request.requestBody,
    ...outcome(Actions, 'postResetTransactionPassword'),
  },
});
