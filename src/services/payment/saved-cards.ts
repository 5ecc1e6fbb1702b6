/*
 * Reads the member's saved cards and changes which one a cart or the account uses. Each entry of
 * the table pairs a request with the actions and callbacks that report its outcome. The two
 * removals also hand `removal` a generator that asks the backend whether the card is really gone.
 * Entries that set a choice are marked as repeatable instead, since sending the same choice twice
 * ends in the same state.
 */
import { ApiEndpoints } from '@/network/api-endpoints';
import { PaymentActions } from '@/store/payment/actions';
import { cartAtBackend } from '../cart/cart-at-backend';
import { defineCalls, send } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

/**
 * Shared by the two calls that act on a cart, so both address the cart named in the payload.
 */
const namedCart = ({ payload }: Run<{ payload: { memberCartId?: string } }>) => ({ cartId: payload.memberCartId });
/**
 * Used as the query of the cart calls but as the path of `deleteCreditCard` and
 * `setDefaultPaymentDetails`, so renaming its key affects both kinds of address.
 */
const card = ({ payload }: Run<{ payload: { paymentDetailsId?: string } }>) => ({
  paymentDetailsId: payload.paymentDetailsId ?? '',
});

function* isOffCart(run: Run<{ payload: { memberCartId?: string; paymentDetailsId?: string } }>): Steps<boolean> {
  const { paymentInfo } = yield* cartAtBackend(run, run.payload.memberCartId);
  // A cart without payment info counts as cleared, and so does one that by now carries another
  // card: with card 7 removed and card 9 on the cart, the answer is true.
  return paymentInfo?.id !== run.payload.paymentDetailsId;
}

/**
 * Reads the list afresh from the backend instead of the store, which may still hold the card.
 */
function* isDeleted(run: Run<{ payload: { paymentDetailsId?: string } }>): Steps<boolean> {
  const { data } = yield* send(run, { record: ApiEndpoints.getPaymentDetailsApi, lists: ['payments'] });
  // An empty list gives true, as it should after the last card is deleted.
  return data.payments.every(({ id }) => id !== run.payload.paymentDetailsId);
}

/** The member's saved cards, and the one that a cart carries. */
export const savedCardCalls = defineCalls(PaymentActions, {
  getPaymentDetails: {
    record: ApiEndpoints.getPaymentDetailsApi,
    lists: ['payments'],
    // The payload may be absent, and an empty name is dropped just like a missing one.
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
    ...removal({ record: ApiEndpoints.deleteSelectedCreditCardApi, path: namedCart, query: card }, isOffCart),
    success: [callback('onSuccess'), dispatch(PaymentActions.deleteSelectedCreditCardSuccess)],
    failure: [
      callback('onFailure', 'networkError'),
      dispatch(PaymentActions.deleteSelectedCreditCardFailure, 'wrappedError'),
    ],
  },
  deleteCreditCard: {
    ...removal({ record: ApiEndpoints.deleteCreditCardApi, path: card }, isDeleted),
    success: [dispatch(PaymentActions.deleteCreditCardSuccess), callback('payload.onSuccess')],
    failure: [
      dispatch(PaymentActions.deleteCreditCardFailure, 'wrappedError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
  setDefaultPaymentDetails: {
    record: ApiEndpoints.setDefaultPaymentDetailsApi,
    path: card,
    // The id goes out twice, in the path through `card` and again here in the query.
    query: ({ payload }) => ({ paymentDetailsId: payload?.paymentDetailsId || undefined }),
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(PaymentActions.setDefaultPaymentDetailsSuccess, () => ({})), callback('payload.onSuccess')],
    failure: [dispatch(PaymentActions.setDefaultPaymentDetailsFailure, 'wrappedError')],
  },
});
