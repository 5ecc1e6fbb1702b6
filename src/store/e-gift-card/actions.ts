import type { CartWsDTO } from '@/records/cart';
import type { PayCode, PayCodeRequest, WalletCards } from '@/records/wallet';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

const bodyAndCallbacks = ['requestWsDTO', 'onSuccess', 'onFailure'] as const;

type Requests = {
  getEGiftCard: [baseSiteId: string, userId: string, cardNumber: string, fields: string];
  redeemEGiftCard: [baseSiteId: string, userId: string, requestBody: { cardId: string; checkCode: string }];
  /** The two validations and the cart leave their answers in the slice. */
  postValidateEGiftCardByCheckCode: [requestWsDTO: { cardId?: string; checkCode?: string }, ...Callbacks<void>];
  postValidateEGiftCardByToken: [requestWsDTO: { email: string; token: string }, ...Callbacks<void>];
  postAddEGiftCardToCart: [requestWsDTO: { couponId: string; message?: string }, ...Callbacks<void>];
  postCollectEGiftCard: [cardId: string, checkCode: string, ...Callbacks<void>];
  removeEGiftCard: [cardId: string, ...Callbacks<void>];
  gettingAvailableEGiftCards: Callbacks<Pick<WalletCards, 'EGiftCards'>, unknown>;
  giftCardDeduction: [cardId: string, amount: number, ...Callbacks<CartWsDTO>];
  giftCardDeductionReverse: [eGiftCardId: string, ...Callbacks<unknown>];
  getEGiftCardGenCode: [payload: PayCodeRequest & { id: string }, ...Callbacks<PayCode>];
  postSendEGiftCard: [
    requestWsDTO: { cardId: string; receiverEmail: string; message?: string },
    onSuccess?: () => void,
  ];
};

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
}).typed<Requests>();
