import { OneClickPayActions } from '@/store/one-click-pay/actions';
import { defineCalls } from '../engine/define-calls';

export const OneClickPaySaga = defineCalls(OneClickPayActions, {});
