import { TransactionPasswordActions } from '@/store/transaction-password/actions';
import { defineCalls } from './engine/define-calls';

export const TransactionPasswordSaga = defineCalls(TransactionPasswordActions, {});
