import { NununiActions } from '@/store/nununi/actions';
import { defineCalls } from './engine/define-calls';

export const NununiSaga = defineCalls(NununiActions, {});
