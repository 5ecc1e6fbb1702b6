import { createActions, triplet } from '../create-actions';

const bodyAndCallbacks = ['requestWsDTO', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: EGiftCardActions } = createActions({
  ...triplet('getEGiftCard', ['baseSiteId', 'userId', 'cardNumber', 'fields']),
  ...triplet('redeemEGiftCard', ['baseSiteId', 'userId', 'requestBody']),
  ...triplet('removeEGiftCard', ['cardId', 'onSuccess', 'onFailure']),
  ...triplet('collectingEGiftCard', ['baseSiteId', 'requestBody', 'fields']),
  ...triplet('postCollectEGiftCard', ['cardId', 'checkCode', 'onSuccess', 'onFailure']),
  ...triplet('gettingAvailableEGiftCards', ['onSuccess', 'onFailure']),
  ...triplet('giftCardDeduction', ['cardId', 'amount', 'onSuccess', 'onFailure']),
  ...triplet('giftCardDeductionReverse', ['eGiftCardId', 'onSuccess', 'onFailure']),
  ...triplet('postSendEGiftCard', ['requestWsDTO', 'onSuccess']),
  ...triplet('postAddEGiftCardToCart', bodyAndCallbacks),
  ...triplet('postValidateEGiftCardByToken', bodyAndCallbacks),
  ...triplet('postValidateEGiftCardByCheckCode', bodyAndCallbacks),
  ...triplet('getEGiftCardGenCode', ['payload', 'onSuccess', 'onFailure']),
});
