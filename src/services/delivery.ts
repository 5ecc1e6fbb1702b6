import { DeliveryActions } from '@/store/delivery/actions';
import { defineCalls } from './engine/define-calls';

export const DeliverySaga = defineCalls(DeliveryActions, {});
