import { isRefusal } from '@/basics/outcome';
import { ApiEndpoints } from '@/network/api-endpoints';
import { TransactionPasswordActions as Actions } from '@/store/transaction-password/actions';
import type { AfterLoss } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { isRealAnswer } from '../engine/real-answer';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';

/** Only a refusal means that there is no password: not a lost connection, a server error or the waiting room. */
const checkFailure = ({ wrappedError, errorResponse }: Run) => ({
  ...wrappedError,
  isUnanswered: errorResponse?.status !== 400 && errorResponse?.status !== 404,
});

/**
 * After a lost answer the repetition is refused: the old digits no longer hold, the link is used up. The new ones then
 * tell, and as they are right, they also end the count of wrong tries.
 */
const afterLossOfDigits = <Request>(digitsOf: (run: Run<Request>) => string): AfterLoss<Request> => ({
  sendAgain: 'It sets the same digits.',
  *isDone(_refusal, run) {
    try {
      yield* send(run, { record: ApiEndpoints.validateTransactionPassword, data: { password: digitsOf(run) } });
      return true;
    } catch (failure) {
      if (isRefusal(failure)) return false;
      throw failure;
    }
  },
});

/** The six-digit password of the wallet. */
export const TransactionPasswordSaga = defineCalls(Actions, {
  // The outcome is the answer: the backend refuses when there is no password. Every check is answered: a reload of
  // the account asks too, and must not leave a member waiting who has just pressed something.
  getCheckTransactionPasswordIsSet: {
    record: ApiEndpoints.getCheckTransactionPasswordIsSet,
    check: isRealAnswer,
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
    afterLoss: afterLossOfDigits(({ payload }) => payload.newPassword),
  },
  postValidateTransactionPassword: {
    mode: 'latest',
    record: ApiEndpoints.validateTransactionPassword,
    data: ({ payload }) => payload,
    ...outcome(Actions, 'postValidateTransactionPassword'),
    isRead: true,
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
    afterLoss: afterLossOfDigits(({ payload }) => payload.newPassword),
  },
  postSendingResetTransactionPasswordEmail: {
    mode: 'latest',
    record: ApiEndpoints.postSendingResetTransactionPasswordEmail,
    data: {},
    ...outcome(Actions, 'postSendingResetTransactionPasswordEmail'),
    afterLoss: { ignore: 'Another press mails another link.' },
  },
  postResetTransactionPassword: {
    mode: 'latest',
    record: ApiEndpoints.postResetTransactionPassword,
    data: ({ request }) => request.requestBody,
    ...outcome(Actions, 'postResetTransactionPassword'),
    afterLoss: afterLossOfDigits(({ request }) => request.requestBody.newPassword),
  },
});
