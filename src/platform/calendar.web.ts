import type { CalendarEvent, DeviceCalendar as OnPhones } from './calendar';
import { hasCalendarDouble } from './calendar-double';

type KeptEvent = CalendarEvent & { id: string };

const KEY = 'CALENDAR_DOUBLE';
const kept = (): KeptEvent[] => JSON.parse(localStorage.getItem(KEY) ?? '[]');
const keep = (events: KeptEvent[]) => localStorage.setItem(KEY, JSON.stringify(events));

/** A browser has no access to a calendar. The double of test builds keeps its events in localStorage. */
export const DeviceCalendar: typeof OnPhones = {
  get isAvailable() {
    return hasCalendarDouble();
  },
  add: async (event) => keep([...kept(), { ...event, id: String(Math.random()) }]),
  between: async (from, to) =>
    kept().filter(({ startDate, endDate }) => new Date(startDate) >= from && new Date(endDate) <= to),
  remove: async (id) => keep(kept().filter((event) => event.id !== id)),
};
