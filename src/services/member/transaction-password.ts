import { ApiEndpoints } from '@/network/api-endpoints';
import { TransactionPasswordActions } from '@/store/transaction-password/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

export const TransactionPasswordSaga = defineCalls(TransactionPasswordActions, {
  // The outcome is the answer: the backend refuses when there is no password.
  getCheckTransactionPasswordIsSet: {
    mode: 'latest',
    record: ApiEndpoints.getCheckTransactionPasswordIsSet,
    success: [
      dispatch(TransactionPasswordActions.getCheckTransactionPasswordIsSetSuccess, 'copy'),
      callback('onSuccess', 'body'),
    ],
    failure: [
      dispatch(TransactionPasswordActions.getCheckTransactionPasswordIsSetFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
});
