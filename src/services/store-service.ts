import { StoreServiceActions } from '@/store/store-service/actions';
import { defineCalls } from './engine/define-calls';

export const ServiceSaga = defineCalls(StoreServiceActions, {});
