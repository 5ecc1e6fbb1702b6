import { ApiEndpoints } from '@/network/api-endpoints';
import { BankDayActions } from '@/store/bank-day/actions';
import { CartActions } from '@/store/cart/actions';
import { cartAtBackend } from '../cart/cart-at-backend';
import { defineCalls } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps, stepIf } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

type OfOffer = Run<{ payload: { bankDayUid: string } }>;
const promotion = ({ payload }: OfOffer) => ({ bankDayUid: payload.bankDayUid });

function* isOfferOff(run: OfOffer): Steps<boolean> {
  const { appliedBankDayPromotions = [] } = yield* cartAtBackend(run);
  return appliedBankDayPromotions.every(({ uid }) => uid !== run.payload.bankDayUid);
}

const reloadCart = dispatch(CartActions.getACart, 'copy');

/** The banks' offers for a cart. */
export const BankDaySaga = defineCalls(BankDayActions, {
  getBankDayPromotion: {
    mode: 'latest',
    record: ApiEndpoints.getBankDayPromotionApi,
    lists: ['bankDayPromotions'],
    success: [dispatch(BankDayActions.getBankDayPromotionSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(BankDayActions.getBankDayPromotionFailure, 'wrappedError'), callback('onFailure', 'rawError')],
  },

  // A change of the payment mode removes all offers at once. If one of these requests were dropped, its offer would
  // stay on the order.
  applyBankDayPromotion: {
    mode: 'inOrder',
    record: ApiEndpoints.applyBankDayPromotionApi,
    query: promotion,
    afterLoss: { sendAgain: 'An offer applies once.' },
    success: [dispatch(BankDayActions.applyBankDayPromotionSuccess, 'copy'), reloadCart, callback('payload.onSuccess')],
    failure: [
      dispatch(BankDayActions.applyBankDayPromotionFailure, 'wrappedError'),
      callback('payload.onFail', 'networkError'),
    ],
  },
  removeBankDayPromotion: {
    mode: 'inOrder',
    ...removal({ record: ApiEndpoints.removeBankDayPromotionApi, query: promotion }, isOfferOff),
    success: [
      dispatch(BankDayActions.removeBankDayPromotionSuccess, 'copy'),
      reloadCart,
      callback('payload.onSuccess'),
    ],
    failure: [dispatch(BankDayActions.removeBankDayPromotionFailure, 'wrappedError'), callback('payload.onFail')],
  },

  // The checkout and its promotion sheet may ask for different balances at once, and each waits for its own.
  getCRMAccountBalance: {
    record: ApiEndpoints.getCRMAccountBalance,
    lists: ['entries'],
    path: ({ payload }) => ({ CrmAccountInfoType: payload.crmAccountInfoType }),
    success: [
      requireStillSignedIn,
      // The staff's balance must not replace that of the promotions, which the bag shows from the store.
      stepIf(
        ({ payload }) => payload.crmAccountInfoType !== 'STAFF_DISCOUNT_BALANCE',
        dispatch(BankDayActions.getCRMAccountBalanceSuccess, 'copy'),
      ),
      callback('onSuccess', 'body'),
    ],
    failure: [dispatch(BankDayActions.getCRMAccountBalanceFailure, 'wrappedError'), callback('onFailure', 'rawError')],
  },
});
