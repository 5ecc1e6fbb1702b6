import { CitiPayWithPointActions } from '@/store/citi-pay-with-point/actions';
import { defineCalls } from '../engine/define-calls';

export const CityPayWithPointSaga = defineCalls(CitiPayWithPointActions, {});
