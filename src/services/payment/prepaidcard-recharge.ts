import { PrepaidcardRechargeActions } from '@/store/prepaidcard-recharge/actions';
import { defineCalls } from '../engine/define-calls';

export const PrepaidcardSaga = defineCalls(PrepaidcardRechargeActions, {});
