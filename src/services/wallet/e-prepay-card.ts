import { ApiEndpoints } from '@/network/api-endpoints';
import { EPrepayCardActions as Actions } from '@/store/e-prepay-card/actions';
import { defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { hasOwnCartCode } from '../payment/own-cart';
import { findCardActivated } from './own-cards';
import { payCode } from './pay-code';

/** A member has one prepaid card, so no call needs its id. */
export const EPrepaySaga = defineCalls(Actions, {
  postEPrepayCard: {
    mode: 'latest',
    record: ApiEndpoints.activatingEPrepayCardAPI,
    data: {},
    ...outcome(Actions, 'postEPrepayCard'),
    afterLoss: findCardActivated,
  },
  postEPrepaidCardDeduction: {
    mode: 'latest',
    record: ApiEndpoints.postEprepaidCardDeduction,
    query: ({ request }) => ({ amount: request.amount }),
    ...outcome(Actions, 'postEPrepaidCardDeduction'),
    afterLoss: { sendAgain: 'The amount that the card pays is set, not added' },
  },
  deleteEPrepaidCardDeduction: {
    mode: 'latest',
    record: ApiEndpoints.deleteEprepaidCardDeduction,
    ...outcome(Actions, 'deleteEPrepaidCardDeduction'),
    afterLoss: { sendAgain: 'The amount that the card pays is set, not added' },
  },
  postEPrepayCardToCart: {
    mode: 'latest',
    record: ApiEndpoints.addEPrepayCardToCart,
    data: {},
    check: hasOwnCartCode,
    ...outcome(Actions, 'postEPrepayCardToCart'),
    afterLoss: { sendAgain: 'A new cart for a top-up replaces the one before it' },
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
