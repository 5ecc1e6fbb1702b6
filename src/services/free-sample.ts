import { FreeSampleActions } from '@/store/free-sample/actions';
import { defineCalls } from './engine/define-calls';

export const FreeSampleSaga = defineCalls(FreeSampleActions, {});
