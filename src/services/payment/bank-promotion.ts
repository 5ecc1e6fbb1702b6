import { BankPromotionActions } from '@/store/bank-promotion/actions';
import { defineCalls } from '../engine/define-calls';

export const BankPromotionSaga = defineCalls(BankPromotionActions, {});
