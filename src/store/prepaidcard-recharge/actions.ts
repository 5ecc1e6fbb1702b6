import type { AppAction } from '../create-actions';

/** The recharge that the service answers. Its types are prefixed, so that they never meet those of the prepaid-card table. */
export const POST_PREPAIDCARD_RECHARGE = 'prepaidcardActionTypes/POST_PREPAIDCARD_RECHARGE';
export const POST_PREPAIDCARD_RECHARGE_SUCCESS = 'prepaidcardActionTypes/POST_PREPAIDCARD_RECHARGE_SUCCESS';
export const POST_PREPAIDCARD_RECHARGE_FAILURE = 'prepaidcardActionTypes/POST_PREPAIDCARD_RECHARGE_FAILURE';

export const PrepaidcardRechargeActions = {
  postPrepaidcardRecharge: (
    baseSiteId: string,
    cartId: string,
    userId: string,
    fields: string,
    amount: number | string,
  ): AppAction => ({ type: POST_PREPAIDCARD_RECHARGE, payload: { baseSiteId, cartId, userId, fields, amount } }),
  postPrepaidcardRechargeSuccess: (prepaidCardTransactionWsDTO: unknown): AppAction => ({
    type: POST_PREPAIDCARD_RECHARGE_SUCCESS,
    payload: { prepaidCardTransactionWsDTO },
  }),
  postPrepaidcardRechargeFailure: (error: unknown): AppAction => ({ type: POST_PREPAIDCARD_RECHARGE_FAILURE, error }),
};
