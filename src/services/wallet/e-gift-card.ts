import { ApiEndpoints } from '@/network/api-endpoints';
import { EGiftCardActions as Actions } from '@/store/e-gift-card/actions';
import { defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import type { Reply } from '../engine/run';
import { callback } from '../engine/steps';
import { hasOwnCartCode } from '../payment/own-cart';
import { findCardAdded, findCardRemoved } from './own-cards';
import { payCode } from './pay-code';

/** The screens of these calls read the result from the slice. */
const withoutBody = { success: callback('onSuccess') };

/** The next page shows the card, and claims it by its id. */
const namesItsCard = ({ data }: Reply) => Boolean(data?.cardId);

export const EGiftCardSaga = defineCalls(Actions, {
  // Getting a card into the wallet, and out of it

  postValidateEGiftCardByCheckCode: {
    mode: 'latest',
    isRead: true,
    record: ApiEndpoints.validateEGiftCardByCheckCode,
    data: ({ request: { requestWsDTO } }) => ({ cardId: requestWsDTO.cardId, checkCode: requestWsDTO.checkCode }),
    check: namesItsCard,
    ...outcome(Actions, 'postValidateEGiftCardByCheckCode', withoutBody),
  },
  postValidateEGiftCardByToken: {
    mode: 'latest',
    isRead: true,
    record: ApiEndpoints.validateEGiftCardByToken,
    data: ({ request: { requestWsDTO } }) => ({ email: requestWsDTO.email, token: requestWsDTO.token }),
    check: namesItsCard,
    ...outcome(Actions, 'postValidateEGiftCardByToken', withoutBody),
  },
  postCollectEGiftCard: {
    mode: 'latest',
    record: ApiEndpoints.collectEGiftCard,
    data: ({ request: { cardId, checkCode } }) => ({ cardId, checkCode }),
    ...outcome(Actions, 'postCollectEGiftCard', withoutBody),
    afterLoss: findCardAdded(({ request }) => request.cardId),
  },
  redeemEGiftCard: {
    mode: 'latest',
    record: ApiEndpoints.postRedeemimgEGiftCardAPI,
    data: ({ request }) => ({ requestBody: request.requestBody }),
    ...outcome(Actions, 'redeemEGiftCard'),
    afterLoss: findCardAdded(({ request }) => request.requestBody.cardId),
  },
  getEGiftCard: {
    mode: 'latest',
    record: ApiEndpoints.getEGiftCardAPI,
    path: ({ request }) => ({ cardId: request.cardNumber }),
    data: ({ request }) => ({ fields: request.fields }),
    ...outcome(Actions, 'getEGiftCard'),
  },
  // The answer is the card, so it is stored like a card that was loaded. The same applies after a reversal.
  removeEGiftCard: {
    mode: 'latest',
    record: ApiEndpoints.deleteRemoveEGiftCardAPI,
    path: ({ request }) => ({ cardId: request.cardId }),
    data: {},
    ...outcome(Actions, 'getEGiftCard', withoutBody),
    afterLoss: findCardRemoved(({ request }) => request.cardId),
  },

  // Paying

  gettingAvailableEGiftCards: {
    mode: 'latest',
    record: ApiEndpoints.gettingAvailableEGiftCards,
    lists: ['EGiftCards'],
    ...outcome(Actions, 'gettingAvailableEGiftCards', { failure: callback('onFailure', 'rawError') }),
  },
  // Several cards may pay for one order: no request replaces another.
  giftCardDeduction: {
    record: ApiEndpoints.postGiftCardDeduction,
    path: ({ request }) => ({ cardId: request.cardId }),
    query: ({ request }) => ({ amount: request.amount }),
    ...outcome(Actions, 'giftCardDeduction'),
    afterLoss: { sendAgain: 'The amount that a card pays is set, not added' },
  },
  giftCardDeductionReverse: {
    mode: 'latest',
    record: ApiEndpoints.postGiftCardDeductionReverse,
    path: ({ request }) => ({ cardId: request.eGiftCardId }),
    data: {},
    ...outcome(Actions, 'getEGiftCard'),
    afterLoss: { sendAgain: 'The amount that a card pays is set, not added' },
  },
  getEGiftCardGenCode: {
    mode: 'latest',
    record: ApiEndpoints.genEGiftCardCode,
    path: ({ payload }) => ({ cardId: payload.id }),
    ...payCode,
    ...outcome(Actions, 'getEGiftCardGenCode'),
  },

  // Giving

  postAddEGiftCardToCart: {
    mode: 'latest',
    record: ApiEndpoints.addEGiftCardToCart,
    data: ({ request: { requestWsDTO } }) => ({ couponId: requestWsDTO.couponId, message: requestWsDTO.message }),
    check: hasOwnCartCode,
    ...outcome(Actions, 'postAddEGiftCardToCart', withoutBody),
    afterLoss: { sendAgain: 'A new cart for a gift replaces the one before it' },
  },
  postSendEGiftCard: {
    mode: 'latest',
    record: ApiEndpoints.sendEGiftCard,
    data: ({ request }) => request.requestWsDTO,
    ...outcome(Actions, 'postSendEGiftCard', withoutBody),
    afterLoss: findCardRemoved(({ request }) => request.requestWsDTO.cardId),
  },
});
