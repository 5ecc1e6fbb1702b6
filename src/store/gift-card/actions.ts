import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: GiftCardActions } = createActions({
  ...triplet('getGiftcardsCardNumber', ['fields', 'userId', 'cardNumber']),
  ...triplet('postGiftcardsCardNumber', ['cartId', 'fields', 'userId', 'cardNumber', 'g-recaptcha-response']),
  ...triplet('deleteGiftcardsCardNumber', ['cartId', 'fields', 'userId', 'cardNumber']),
  ...triplet('getGiftcardtransactions', ['userId', 'fields']),
  ...triplet('getCartsCartIdGiftcards', ['userId', 'cartId', 'fields']),
  ...triplet('postCartsCartIdGiftcards', ['userId', 'cartId', 'fields']),
  ...triplet('deleteCartsCartIdGiftcards', ['userId', 'cartId', 'fields']),
  ...triplet('postCardNumberSendToOthers', ['userId', 'cartId', 'cardNumber']),
  ...triplet('postCardNumberRedeem', ['userId', 'cartId', 'fields', 'cardNumber', 'amount']),
});
