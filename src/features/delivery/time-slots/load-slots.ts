import { ask } from '@/store/ask';
import { TimeslotActions } from '@/store/timeslot/actions';
import type { DateSlot } from '@/store/timeslot/slice';
import { byDate } from './slot-rules';

/** The days on which the current cart can be delivered, the earliest first. */
export async function loadSlots(): Promise<DateSlot[]> {
  const { dateSlots = [] } = await ask((done, failed) => TimeslotActions.getAllTimeslot({}, done, failed));
  return byDate(dateSlots);
}
