import { InsiderTracker } from '@/analytics/insider-tracker';
import { HuaweiDevice } from '@/config/huawei-device';
import { DevicePermissions } from '@/platform/permissions';
import { dispatch } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { choosePush, receivesPush, renewPushRegistration } from './push-choice';

let mockIsAllowed = true;
jest.mock('@/platform/notification-permission', () => ({ notificationsGranted: async () => mockIsAllowed }));
jest.mock('@/platform/notifications', () => ({
  NotificationService: { Configure: (onToken: (record: object) => unknown) => onToken({ token: 'phone' }) },
}));
jest.mock('@/store/current-store', () => ({ ...jest.requireActual('@/store/current-store'), dispatch: jest.fn() }));

const registered = () =>
  jest
    .mocked(dispatch)
    .mock.calls.map(([action]) => action as { pushToken?: string; receive?: boolean })
    .filter(({ pushToken }) => pushToken)
    .map(({ receive }) => receive);

beforeEach(async () => {
  mockIsAllowed = true;
  jest.mocked(dispatch).mockClear();
  const state = async () => (mockIsAllowed ? 'granted' : 'blocked');
  jest.spyOn(DevicePermissions, 'check').mockImplementation(state);
  jest.spyOn(DevicePermissions, 'ask').mockImplementation(state);
  jest.spyOn(InsiderTracker, 'setupInsiderPushOption').mockImplementation();
  jest.spyOn(HuaweiDevice, 'isHuaweiDevice').mockReturnValue(false);
  await LocalStorage.saveItem(StorageKey.APP_PUSH_DEVICE_TOKEN, '');
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, false);
});

test('a choice is saved and registered, and a new language does not undo it', async () => {
  expect([await choosePush(true), await receivesPush()]).toEqual([true, true]);
  expect([await choosePush(false), await receivesPush()]).toEqual([false, false]);
  await renewPushRegistration();
  expect(registered()).toEqual([true, false, false]);
  expect(InsiderTracker.setupInsiderPushOption).toHaveBeenLastCalledWith(false);
});

test('the switch stays off when the phone refuses the permission', async () => {
  mockIsAllowed = false;
  expect(await choosePush(true)).toBe(false);
  expect(registered()).toEqual([false]);
});

test('a Huawei phone saves the choice and registers nothing', async () => {
  jest.spyOn(HuaweiDevice, 'isHuaweiDevice').mockReturnValue(true);
  await choosePush(true);
  expect([await receivesPush(), registered()]).toEqual([true, []]);
});
