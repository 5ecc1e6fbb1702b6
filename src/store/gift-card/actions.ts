import { createActions, triplet } from '../create-actions';

type Requests = {
  getGiftcardsCardNumber: [fields: string, userId: string, cardNumber: string];
  postGiftcardsCardNumber: [...InCart, captchaAnswer?: string];
  deleteGiftcardsCardNumber: InCart;
  getGiftcardtransactions: [userId: string, fields: string];
  getCartsCartIdGiftcards: OfCart;
  postCartsCartIdGiftcards: OfCart;
  deleteCartsCartIdGiftcards: OfCart;
  postCardNumberSendToOthers: [userId: string, cartId: string, cardNumber: string];
  postCardNumberRedeem: [
    userId: string,
    cartId: string,
    fields: string | undefined,
    cardNumber: string,
    amount: number,
  ];
};

type InCart = [cartId: string, fields: string, userId: string, cardNumber: string];
type OfCart = [userId: string, cartId: string, fields: string];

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
}).typed<Requests>();
