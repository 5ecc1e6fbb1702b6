import { BankDayActions } from '@/store/bank-day/actions';
import { defineCalls } from '../engine/define-calls';

export const BankDaySaga = defineCalls(BankDayActions, {});
