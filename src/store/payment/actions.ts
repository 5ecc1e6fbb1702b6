import { createActions, triplet } from '../create-actions';
import type { PaymentRequests } from './requests';

const withCallbacks = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: PaymentActions } = createActions({
  ...triplet('deleteCreditCard', ['payload'], null),
  ...triplet('setCreditCard', withCallbacks, null),
  ...triplet('deleteSelectedCreditCard', withCallbacks, null),
  ...triplet('getPaymentDetails', withCallbacks, ['payload']),
  ...triplet('getPaymentList', withCallbacks, ['payload']),
  ...triplet('getPaymentImageList', withCallbacks, ['payload']),
  ...triplet('placeOrderCheckout', withCallbacks, ['payload']),
  findPlacedOrder: withCallbacks,
  ...triplet('verifyBackEndReturn', ['payload'], null),
  ...triplet('verifyFrontEndReturn', ['payload'], ['payload']),
  ...triplet('removePaymentMode', ['payload'], null),
  ...triplet('setPaymentModes', withCallbacks, null),
  ...triplet('getPaymentModes', ['payload'], ['payload']),
  ...triplet('getCVSModes', ['payload'], ['payload']),
  ...triplet('postNotifyFromPayment', withCallbacks, ['payload']),
  ...triplet('getVerifiyOVOMobileNumber', withCallbacks, ['payload']),
  ...triplet('getOVOPaymentPush', withCallbacks, ['payload']),
  ...triplet('postMemberCardForPurchase', withCallbacks, ['payload']),
  ...triplet('postMemberTransfer', ['payload', 'onSuccessMemberTransfer', 'failPurchaseCard'], ['payload']),
  ...triplet('getMemberCardPurchase', ['payload'], ['payload']),
  ...triplet('postAddMemberCardPurchase', withCallbacks, ['payload']),
  ...triplet('getOrderPaySuccess', withCallbacks, ['payload']),
  ...triplet('setDefaultPaymentDetails', withCallbacks, ['payload']),
  setUnsettledOrder: ['page', 'order'],
}).typed<PaymentRequests>();
