import { memberCardCalls } from './member-card';
import { paymentModeCalls } from './payment-modes';
import { paymentResultCalls } from './payment-result';
import { placeOrderCalls } from './place-order';
import { savedCardCalls } from './saved-cards';

/** From the choice of a payment method to the paid order. */
export const PaymentSaga = {
  ...paymentModeCalls,
  ...savedCardCalls,
  ...placeOrderCalls,
  ...paymentResultCalls,
  ...memberCardCalls,
};
