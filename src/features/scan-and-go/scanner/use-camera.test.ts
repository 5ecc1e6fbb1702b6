import { act, renderHook } from '@testing-library/react-native';
import { type AlertModel, AlertType } from '@/alerts/alert-model';
import { AppEvents } from '@/alerts/app-events';
import { openSettings } from '@/platform/open-address';
import { DevicePermissions, type PermissionState } from '@/platform/permissions';
import { useCamera } from './use-camera';

jest.mock('@/platform/permissions', () => ({ DevicePermissions: { check: jest.fn(), ask: jest.fn() } }));
jest.mock('@/platform/open-address', () => ({ hasSettings: true, openSettings: jest.fn() }));

const alerts: AlertModel[] = [];
AppEvents.addEventListener(AlertType.POPUP, (alert) => alerts.push(alert));

async function open(before: PermissionState, answer: PermissionState) {
  jest.mocked(DevicePermissions.check).mockResolvedValue(before);
  jest.mocked(DevicePermissions.ask).mockClear().mockResolvedValue(answer);
  alerts.length = 0;
  const leave = jest.fn();
  const { result } = renderHook(() => useCamera(leave));
  await act(async () => undefined);
  return { result, leave, comeBack: () => act(async () => result.current.check()) };
}

test.each<[PermissionState, PermissionState, string, number]>([
  // Android after "Only this time"
  ['blocked', 'granted', 'allowed', 0],
  ['denied', 'granted', 'allowed', 0],
  ['denied', 'denied', 'unknown', 1],
])('%s before, then %s: %s', async (before, answer, camera, left) => {
  const { result, leave } = await open(before, answer);
  expect([result.current.camera, leave.mock.calls.length, alerts.length]).toEqual([camera, left, 0]);
});

test('a camera that was refused for good leads to the settings, and is asked for again afterwards', async () => {
  const { result, leave, comeBack } = await open('blocked', 'blocked');
  // The question itself sends the app to the background and back.
  await comeBack();
  expect([leave.mock.calls.length, alerts.length]).toEqual([0, 1]);
  alerts[0]?.onRightBtnPress();
  expect(openSettings).toHaveBeenCalledTimes(1);
  jest.mocked(DevicePermissions.ask).mockResolvedValue('granted');
  await comeBack();
  expect(result.current.camera).toBe('allowed');
});
