import { OrderHistoryActions } from '@/store/order-history/actions';
import { defineCalls } from './engine/define-calls';

export const OrderHistorySaga = defineCalls(OrderHistoryActions, {});
