import { inMarket } from '@test/in-market';
import { Toast } from '@/alerts/toast';
import { DeviceCalendar } from '@/platform/calendar';
import { DevicePermissions, type PermissionState } from '@/platform/permissions';
import { CmsCalendar } from './cms-calendar';
import { productReminder, reminderKey } from './product-reminder';

const sale = { startDate: '2031-05-01T04:00:00Z', endDate: '2031-05-01T06:00:00Z' };
const keyOf = (code: string) => reminderKey(code, sale);
const save = (code: string, outcome?: { complete(): void; onFailure(): void }) =>
  CmsCalendar.saveEvent({ ...productReminder({ name: 'Cream' }, keyOf(code), sale), ...outcome });
const isReminded = (code: string) => CmsCalendar.isRemindedMe(keyOf(code));

let events: { id: string; notes: string }[];
let permission: PermissionState;
const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});
const ask = jest.spyOn(DevicePermissions, 'ask').mockImplementation(async () => permission);
const add = jest.spyOn(DeviceCalendar, 'add').mockImplementation(async ({ notes }) => {
  events.push({ id: notes, notes });
});
jest.spyOn(DevicePermissions, 'check').mockImplementation(async () => permission);
jest.spyOn(DeviceCalendar, 'between').mockImplementation(async () => events);
jest.spyOn(DeviceCalendar, 'remove').mockImplementation(async (id) => {
  events = events.filter((event) => event.id !== id);
});

beforeEach(() => {
  inMarket('tvyhk');
  events = [];
  permission = 'granted';
  jest.clearAllMocks();
});

test('a reminder is saved once, and found and removed by its own key only', async () => {
  await Promise.all([save('BP_1'), save('BP_1'), save('BP_12')]);
  expect(events).toHaveLength(2);
  await CmsCalendar.deleteEvent(keyOf('BP_1'));
  expect([await isReminded('BP_1'), await isReminded('BP_12')]).toEqual([false, true]);
});

test('the reminders of a whole sale and of its products are separate', async () => {
  const whole = { refValue: String(Date.parse(sale.startDate)) };
  const url = `https://shop.example/app/share?type=FLASHSALE&refVal=${whole.refValue}`;
  await save('BP_1');
  expect(await CmsCalendar.isRemindedMe(whole)).toBe(false);
  await CmsCalendar.saveEvent({ title: 'Sale', details: { ...sale, description: url, url } });
  expect(await CmsCalendar.isRemindedMe(whole)).toBe(true);
  await CmsCalendar.deleteEvent(whole);
  expect([await CmsCalendar.isRemindedMe(whole), await isReminded('BP_1')]).toEqual([false, true]);
});

test('a reminder that is switched off while it is being saved ends switched off', async () => {
  await Promise.all([save('BP_1'), CmsCalendar.deleteEvent(keyOf('BP_1'))]);
  expect(events).toEqual([]);
});

test('only saving requests the permission, and a refusal saves nothing', async () => {
  permission = 'denied';
  expect(await isReminded('BP_1')).toBe(false);
  expect(ask).not.toHaveBeenCalled();
  const [complete, onFailure] = [jest.fn(), jest.fn()];
  await save('BP_1', { complete, onFailure });
  expect([ask, complete, onFailure].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
  expect(events).toEqual([]);
});

test('a failure of the calendar is shown, and a retry works', async () => {
  add.mockRejectedValueOnce(new Error('full'));
  await save('BP_1');
  expect(toast).toHaveBeenCalledTimes(1);
  await save('BP_1');
  expect(await isReminded('BP_1')).toBe(true);
});
