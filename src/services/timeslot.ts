import { TimeslotActions } from '@/store/timeslot/actions';
import { defineCalls } from './engine/define-calls';

export const TimeslotSaga = defineCalls(TimeslotActions, {});
