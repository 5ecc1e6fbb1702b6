import * as Calendar from 'expo-calendar/legacy';
import { Platform } from 'react-native';

export interface CalendarEvent {
  title: string;
  /** ISO 8601. */
  startDate: string;
  endDate: string;
  notes: string;
  url: string;
  /** Minutes between the alarm and the start. */
  alarmBefore: number;
}

const writable = async () =>
  (await Calendar.getCalendarsAsync(Calendar.EntityTypes.EVENT)).filter((one) => one.allowsModifications);

/** Android has no default calendar: use the account's own, or else any visible one. */
async function usualCalendar() {
  if (Platform.OS === 'ios') return Calendar.getDefaultCalendarAsync();
  const shown = (await writable()).filter(({ isVisible }) => isVisible !== false);
  return shown.find(({ isPrimary }) => isPrimary) ?? shown[0];
}

/** The phone's calendar. Every call needs the permission, and may fail. */
export const DeviceCalendar = {
  isAvailable: true,

  async add({ alarmBefore, ...event }: CalendarEvent): Promise<void> {
    const calendar = await usualCalendar();
    if (!calendar) throw new Error('The phone has no calendar to write to');
    await Calendar.createEventAsync(calendar.id, { ...event, alarms: [{ relativeOffset: -alarmBefore }] });
  },

  async between(from: Date, to: Date): Promise<{ id: string; notes?: string | null }[]> {
    const ids = (await writable()).map(({ id }) => id);
    return ids.length > 0 ? Calendar.getEventsAsync(ids, from, to) : [];
  },

  remove: (id: string): Promise<void> => Calendar.deleteEventAsync(id),
};
