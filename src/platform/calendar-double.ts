/** Whether a browser is to act as if it had a calendar. Tests set the global `calendarDouble`; never for shoppers. */
export const hasCalendarDouble = (): boolean =>
  !process.env.EXPO_PUBLIC_APP_ENVIRONMENT?.endsWith('_prod') &&
  (globalThis as { calendarDouble?: boolean }).calendarDouble === true;
