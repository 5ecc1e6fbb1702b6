/*
 * Keeps the delivery slots by day, with one loading flag and one error for reading, setting and
 * removing. In the table of requests a name is the field for the answer, and `null` means that
 * there is none to store.
 */
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export type SlotStatus = 'FULL' | 'AVAILABLE' | 'UNAVAILABLE';

export interface DeliverySlot {
  id: string;
  startDate: string;
  endDate: string;
  status?: SlotStatus;
}

/** The slots of one day. */
export interface DateSlot {
  key: string;
  /**
   * A day may come without a value, and a value without slots, so readers must allow for both.
   */
  value?: { slots?: DeliverySlot[] };
}

export interface TimeslotState {
  loading: boolean;
  error: unknown;
  deliverySlotWsDTO?: { dateSlots?: DateSlot[] };
}

export const initialState: TimeslotState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<TimeslotState>(
    {
      [ActionTypes.GET_ALL_TIMESLOT]: 'deliverySlotWsDTO',
      [ActionTypes.SET_TIMESLOT]: null,
      [ActionTypes.REMOVE_TIMESLOT]: null,
    },
    'payload',
  ),
);
