import { ApiEndpoints } from '@/network/api-endpoints';
import { CartActions } from '@/store/cart/actions';
import { defineCalls } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { cartAtBackend } from './cart-at-backend';

function* hasNoMemberNumber(run: Run): Steps<boolean> {
  return !(yield* cartAtBackend(run)).externalMemberNumber;
}

/** Details about who orders, where the member's profile is not enough. */
export const ordererCalls = defineCalls(CartActions, {
  setOrdererInfo: {
    record: ApiEndpoints.setOrdererInfo,
    query: ({ payload: { name, cardNumber, mobileNumber } }) => ({ name, id: cardNumber, mobile: mobileNumber }),
    afterLoss: { sendAgain: 'It sets a value.' },
    success: [dispatch(CartActions.setEntryDetailByDTOSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(CartActions.setEntryDetailByDTOFailure, 'wrappedError'), callback('onFailure', 'rawError')],
  },
  saveExternalMemberNumber: {
    record: ApiEndpoints.saveExternalMemberNumber,
    path: ({ request }) => ({ externalMemberNumber: request.params.externalMemberNumber }),
    data: {},
    afterLoss: { sendAgain: 'It sets a value.' },
    success: [callback('onSuccess', 'body'), dispatch(CartActions.saveExternalMemberNumberSuccess, 'copy')],
    failure: [callback('onError', 'rawError'), dispatch(CartActions.saveExternalMemberNumberFailure, 'rawError')],
  },
  deleteExternalMemberNumber: {
    ...removal({ record: ApiEndpoints.deleteExternalMemberNumber, data: {} }, hasNoMemberNumber),
    success: [callback('onSuccess', 'body'), dispatch(CartActions.deleteExternalMemberNumberSuccess, 'copy')],
    failure: [callback('onError', 'rawError'), dispatch(CartActions.deleteExternalMemberNumberFailure, 'rawError')],
  },
  createGuestUser: {
    record: ApiEndpoints.createGuestUserApi,
    data: ({ payload }) => ({ email: payload.email }),
    afterLoss: { sendAgain: 'It sets a value.' },
    success: [dispatch(CartActions.createGuestUserSuccess)],
    failure: [dispatch(CartActions.createGuestUserFailure, 'wrappedError')],
  },
});
