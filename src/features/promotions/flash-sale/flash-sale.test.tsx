import { inMarket } from '@test/in-market';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceCalendar } from '@/platform/calendar';
import { DevicePermissions } from '@/platform/permissions';
import { addLeadingZeros, secondsToTime } from './count-down-time';
import { FlashSaleCountDown } from './FlashSaleCountDown';
import { linkedTab, salesWithTabs } from './sale-tabs';

const at = (hour: number) => new Date(Date.UTC(2031, 4, 1, hour)).toISOString();
const sales = [0, 2, 4, 6, 8].map((hour) => ({ startDate: at(hour), endDate: at(hour + 2) }));
const start = (hour: number) => Date.parse(at(hour));

test.each([
  ['the fifth sale has no tab, and its link opens the first', 1, start(8), [0, 2, 4, 6], 0],
  ['a sale that is over makes room, and links count among the tabs', 3, start(6), [2, 4, 6, 8], 2],
  ['a sale that ends just now keeps its tab; a link may be text', 2, String(start(2)), [0, 2, 4, 6], 1],
  ['all are over', 11, undefined, [], 0],
])('%s', (_, now, linkData, hours, selected) => {
  const tabs = salesWithTabs(sales, at(now));
  expect([tabs.map(({ startDate }) => startDate), linkedTab(tabs, linkData)]).toEqual([hours.map(at), selected]);
});

test.each([
  [90_061, ['25', '01', '01']],
  [359_998.2, ['99', '59', '59']],
  [359_999.2, ['100', '00', '00']],
])('%d seconds are shown as %j', (seconds, digits) => {
  const { h, m, s } = secondsToTime(seconds);
  expect([h, m, s].map(addLeadingZeros)).toEqual(digits);
});

test('the countdown of a future sale adds a reminder to the calendar, finds it again and removes it', async () => {
  inMarket('tvyhk');
  let events: { id: string; notes: string }[] = [];
  jest.spyOn(DevicePermissions, 'check').mockResolvedValue('granted');
  jest.spyOn(DevicePermissions, 'ask').mockResolvedValue('granted');
  jest.spyOn(DeviceCalendar, 'between').mockImplementation(async () => events);
  jest.spyOn(DeviceCalendar, 'add').mockImplementation(async ({ notes }) => {
    events.push({ id: '1', notes });
  });
  jest.spyOn(DeviceCalendar, 'remove').mockImplementation(async () => {
    events = [];
  });
  const countdown = <FlashSaleCountDown sale={{ startDate: at(4), endDate: at(6) }} type="COMING" />;
  render(countdown);
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));

  screen.unmount();
  render(countdown);
  const reminder = await screen.findByRole('checkbox', { checked: true });
  expect(events[0]?.notes).toContain(`type=FLASHSALE&refVal=${start(4)}`);
  fireEvent.press(reminder);
  await waitFor(() => expect(events).toEqual([]));
});
