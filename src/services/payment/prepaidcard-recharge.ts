/*
 * Sends the amount for recharging a prepaid card to a cart and passes the answer's body, or the
 * wrapped error, to the store.
 */
import { ApiEndpoints } from '@/network/api-endpoints';
import { PrepaidcardRechargeActions } from '@/store/prepaidcard-recharge/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch } from '../engine/steps';

export const PrepaidcardSaga = defineCalls(PrepaidcardRechargeActions, {
  postPrepaidcardRecharge: {
    mode: 'latest',
    record: ApiEndpoints.prepaidcardRechargeApi,
    path: ({ payload: { baseSiteId, userId, cartId } }) => ({ baseSiteId, userId, cartId }),
    // The payload is split: the three ids above address the cart, and these two fields are the
    // content.
    data: ({ payload: { fields, amount } }) => ({ fields, amount }),
    afterLoss: { sendAgain: 'It sets the amount; the card is charged with the order.' },
    success: [dispatch(PrepaidcardRechargeActions.postPrepaidcardRechargeSuccess, 'body')],
    failure: [dispatch(PrepaidcardRechargeActions.postPrepaidcardRechargeFailure, 'wrappedError')],
  },
});
