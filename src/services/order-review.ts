import { OrderReviewActions } from '@/store/order-review/actions';
import { defineCalls } from './engine/define-calls';

export const OrderReviewSaga = defineCalls(OrderReviewActions, {});
