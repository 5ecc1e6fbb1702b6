import type { DeviceCalendar as OnPhones } from './calendar';

/** A browser can neither read a calendar nor write to one. */
export const DeviceCalendar: typeof OnPhones = {
  isAvailable: false,
  add: () => Promise.reject(new Error('Browsers have no calendar')),
  between: async () => [],
  remove: async () => {},
};
