import { testSetting } from '@/basics/test-setting';

/** Whether a browser should act as if it had a calendar. Tests set the global `calendarDouble`; never for shoppers. */
export const hasCalendarDouble = (): boolean => testSetting('calendarDouble') === true;
