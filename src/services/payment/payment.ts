import { PaymentActions } from '@/store/payment/actions';
import { defineCalls } from '../engine/define-calls';

export const PaymentSaga = defineCalls(PaymentActions, {});
