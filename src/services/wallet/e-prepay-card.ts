import { ApiEndpoints } from '@/network/api-endpoints';
import { EPrepayCardActions as Actions } from '@/store/e-prepay-card/actions';
import { defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { namesItsCart } from '../payment/own-cart';
import { payCode } from './pay-code';

/** A member has one prepaid card, so no call needs its id. */
export const EPrepaySaga = defineCalls(Actions, {
  postEPrepayCard: {
    mode: 'latest',
    record: ApiEndpoints.activatingEPrepayCardAPI,
    data: {},
    ...outcome(Actions, 'postEPrepayCard'),
  },
  postEPrepaidCardDeduction: {
    mode: 'latest',
    record: ApiEndpoints.postEprepaidCardDeduction,
    query: ({ request }) => ({ amount: request.amount }),
    ...outcome(Actions, 'postEPrepaidCardDeduction'),
  },
  deleteEPrepaidCardDeduction: {
    mode: 'latest',
    record: ApiEndpoints.deleteEprepaidCardDeduction,
    ...outcome(Actions, 'deleteEPrepaidCardDeduction'),
  },
  postEPrepayCardToCart: {
    mode: 'latest',
    record: ApiEndpoints.addEPrepayCardToCart,
    data: {},
    check: namesItsCart,
    ...outcome(Actions, 'postEPrepayCardToCart'),
  },
  // A recharge has a cart of its own beside the bag.
  getEPrepayCardRechargeAmountOption: {
    mode: 'latest',
    record: ApiEndpoints.rechargeEPrepayAmountOption,
    lists: [''],
    path: ({ request }) => ({ cartId: request.cartId }),
    ...outcome(Actions, 'getEPrepayCardRechargeAmountOption'),
  },
  getEPrepayCardGenCode: {
    mode: 'latest',
    record: ApiEndpoints.genEPrepayCardCode,
    ...payCode,
    ...outcome(Actions, 'getEPrepayCardGenCode'),
  },
});
