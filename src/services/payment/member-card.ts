import { ApiEndpoints } from '@/network/api-endpoints';
import { MemberSession, MemberType } from '@/session/member-session';
import { LoginActions } from '@/store/login/actions';
import { PaymentActions } from '@/store/payment/actions';
import { defineCall, defineCalls, send } from '../engine/define-calls';
import { isRealAnswer } from '../engine/real-answer';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { protectEmail } from '../member/profile';
import { hasOwnCartCode } from './own-cart';
import { underlyingRequest } from './underlying-request';

/** Shows the new card at once. It may fail silently: a shopper who has paid must not be asked to pay again. */
const reloadProfile = defineCall({
  *steps(run): Steps {
    const reply = yield* send(run, {
      record: ApiEndpoints.getUsersUserIdAPI,
      lists: ['userGroups'],
      check: ({ data }) => Boolean(data?.uid),
    });
    return { ...reply, data: yield* protectEmail(reply.data) };
  },
  success: [requireStillSignedIn, dispatch(LoginActions.setUserProfile, 'copyWithMarket')],
});

/** A repetition may be refused because the first request has assigned the card. */
function* hasCard<Request>(_refusal: unknown, run: Run<Request>): Steps<boolean> {
  const { data: profile } = yield* send(run, { record: ApiEndpoints.getUsersUserIdAPI });
  return ![MemberType.guest, MemberType.eshopper].some((type) => type === MemberSession.getMemberType(profile));
}

/** Buying the member card: its separate cart is paid like any other, then the order becomes the membership. */
export const memberCardCalls = defineCalls(PaymentActions, {
  postMemberCardForPurchase: {
    record: ApiEndpoints.postMemberCardForPurchaseApi,
    check: hasOwnCartCode,
    afterLoss: { sendAgain: 'A cart costs nothing, and only one member card can be paid.' },
    success: [callback('onSuccess', 'body'), dispatch(PaymentActions.postMemberCardForPurchaseSuccess, 'copy')],
    failure: [
      dispatch(PaymentActions.postMemberCardForPurchaseFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  postMemberTransfer: {
    record: ApiEndpoints.postMemberTransferApi,
    path: ({ payload }) => ({ orderCode: payload.orderCode }),
    afterLoss: { sendAgain: 'The card stays with the member who has it.', isDone: hasCard },
    success: [
      () => reloadProfile(),
      callback('onSuccessMemberTransfer', 'body'),
      dispatch(PaymentActions.postMemberTransferSuccess, 'copy'),
    ],
    failure: [
      callback('failPurchaseCard', 'networkError'),
      dispatch(PaymentActions.postMemberTransferFailure, 'wrappedError'),
    ],
  },
  getMemberCardPurchase: {
    record: ApiEndpoints.getMemberCardPurchaseApi,
    check: isRealAnswer,
    success: [
      callback('payload.onSuccess', 'body', underlyingRequest),
      dispatch(PaymentActions.getMemberCardPurchaseSuccess, 'copy'),
    ],
    failure: [
      callback('payload.onFailure', 'networkError'),
      dispatch(PaymentActions.getMemberCardPurchaseFailure, 'wrappedError'),
    ],
  },
  postAddMemberCardPurchase: {
    record: ApiEndpoints.postAddMemberCardPurchaseApi,
    afterLoss: { sendAgain: 'A cart holds one member card.' },
    success: [
      callback('onSuccess', 'body', underlyingRequest),
      dispatch(PaymentActions.postAddMemberCardPurchaseSuccess, 'copy'),
    ],
    failure: [
      callback('onFailure', 'networkError'),
      dispatch(PaymentActions.postAddMemberCardPurchaseFailure, 'wrappedError'),
    ],
  },
});
