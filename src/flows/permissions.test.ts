/*
 * Runs the permission requests against a mocked phone, whose stored state and owner's answer each
 * test sets before it calls. The outcome is read from two shared callbacks, granted and denied,
 * whose calls add up within a test. Explanations and dialogs travel through the real alert events,
 * so a listener plays the shopper who presses a button. The later tests cover the position in the
 * background and the question about tracking, where order and timing matter.
 */
import { AppState, Platform } from 'react-native';
import { type AlertModel, AlertType } from '@/alerts/alert-model';
import { AppEvents } from '@/alerts/app-events';
import { Dialogs } from '@/alerts/dialogs';
import { androidApiLevel } from '@/platform/device';
import { openSettings } from '@/platform/open-address';
import { DevicePermissions, type PermissionState } from '@/platform/permissions';
import { vendorRecord } from '@/platform/vendor-record';
import { Permissions } from './permissions';

jest.mock('@/platform/permissions', () => ({ DevicePermissions: { check: jest.fn(), ask: jest.fn() } }));
jest.mock('@/platform/device', () => ({ androidApiLevel: jest.fn(), manufacturer: jest.fn() }));
jest.mock('@/platform/open-address', () => ({ openSettings: jest.fn() }));

const device = jest.mocked(DevicePermissions);

/**
 * Without an API level the code reckons with 0, so neither the background permission of level 29
 * nor the free photo choice of level 33 applies.
 */
function phone(os: 'ios' | 'android', apiLevel: number | null = null) {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(androidApiLevel).mockReturnValue(apiLevel);
}

/** The phone's permission state, and the owner's answer. */
function says(state: PermissionState | Error, answer: PermissionState | Error = 'denied') {
  // The promise is made only when the mock is called, so a rejection always has someone waiting
  // for it. Every permission name gets the same answer.
  const give = (value: PermissionState | Error) =>
    value instanceof Error ? Promise.reject(value) : Promise.resolve(value);
  device.check.mockImplementation(() => give(state));
  device.ask.mockImplementation(() => give(answer));
}

const granted = jest.fn();
const denied = jest.fn();
const outcome = () => [granted.mock.calls.length, denied.mock.calls.length];

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks does not touch this flag, and one test leaves it true on purpose.
  Permissions.requestingPermission = false;
});

const requests = [
  'requestCameraPermission',
  'requestAudioPermission',
  'requestAlbumPermission',
  'requestWritePermission',
  'requestContactPermission',
  'requestCalendarPermission',
  'requestNotificationPermission',
  'requestLocationPermission',
] as const;

describe.each(requests)('%s', (name) => {
  const broken = new Error('The phone does not answer');
  // The last column holds the calls of granted and denied. A failing check counts as refused
  // although the owner would have allowed it, because the question is never reached.
  test.each<[string, PermissionState | Error, PermissionState | Error, number[]]>([
    ['allowed before', 'granted', 'denied', [1, 0]],
    ['allowed now', 'denied', 'granted', [1, 0]],
    ['refused', 'denied', 'denied', [0, 1]],
    ['blocked', 'blocked', 'blocked', [0, 1]],
    ['blocked, as it seems, and allowed now', 'blocked', 'granted', [1, 0]],
    ['a failing check', broken, 'granted', [0, 1]],
    ['a failing question', 'denied', broken, [0, 1]],
  ])('%s: calls back once', async (_case, state, answer, calls) => {
    // Level 28 lies below both limits, so photos are really asked for and the position has no
    // background part.
    phone('android', 28);
    says(state, answer);
    await Permissions[name](granted, denied);
    expect(outcome()).toEqual(calls);
    expect(Permissions.requestingPermission).toBe(false);
  });
});

test('checks never show a prompt', async () => {
  phone('android', 28);
  says('denied', 'granted');
  await Permissions.requestReadPermission(granted, denied);
  await Permissions.checkCameraPermission(granted, denied);
  await Permissions.requestNotificationPermission(granted, denied, true);
  await Permissions.requestLocationPermission(granted, denied, true);
  expect(outcome()).toEqual([0, 4]);
  expect(device.ask).not.toHaveBeenCalled();
});

test('photos: Android 13 needs no prompt, and limited access is enough', async () => {
  // The stored state is denied, yet level 33 grants without reading it.
  phone('android', 33);
  says('denied');
  await Permissions.requestAlbumPermission(granted, denied);
  phone('ios');
  says('limited');
  await Permissions.requestAlbumPermission(granted, denied);
  says('denied', 'limited');
  await Permissions.requestAlbumPermission(granted, denied);
  // One grant from each of the three requests: Android 13, limited before, and limited as the
  // answer.
  expect(outcome()).toEqual([3, 0]);
});

test('iPhones are asked for the position at all times, and may allow less', async () => {
  phone('ios');
  let state: PermissionState = 'denied';
  device.check.mockImplementation(async () => state);
  device.ask.mockImplementation(async (name) => {
    state = 'granted';
    // The wider permission is refused while the position itself becomes granted. The request must
    // read the state again after asking, or it would report a refusal.
    return name === 'backgroundLocation' ? 'denied' : 'granted';
  });
  await Permissions.requestLocationPermission(granted, denied);
  expect(device.ask.mock.calls).toEqual([['backgroundLocation']]);
  expect(outcome()).toEqual([1, 0]);
});

describe('an explanation before Android asks', () => {
  // The three flags are checkOnly, withBackground and explainFirst.
  const request = () => Permissions.requestLocationPermission(granted, denied, false, true, true);
  let press: 'onLeftBtnPress' | 'onRightBtnPress';
  let listener: string;
  const told = jest.fn();
  beforeEach(() => {
    phone('android', 29);
    says('denied', 'granted');
    // A press runs the button's handler, and then the alert closes.
    listener = AppEvents.addEventListener(AlertType.POPUP, (alert: AlertModel) => {
      // The listener also hears the hiding event that it sends itself, which has no button to
      // press.
      if (alert.hide) return;
      told(alert.title);
      alert[press]();
      process.nextTick(() => AppEvents.emit(AlertType.POPUP, { hide: true }));
    });
  });
  afterEach(() => AppEvents.removeEventListener(listener));

  test.each([
    ['android', 'denied', 'onRightBtnPress', 1, [1, 0]],
    ['android', 'denied', 'onLeftBtnPress', 1, [0, 1]],
    ['android', 'granted', 'onLeftBtnPress', 0, [1, 0]],
    ['android', 'blocked', 'onLeftBtnPress', 0, [1, 0]],
    ['ios', 'denied', 'onLeftBtnPress', 0, [1, 0]],
  ] as const)('of the camera: %s, %s before, %s', async (os, before, button, explanations, calls) => {
    phone(os);
    says(before, 'granted');
    press = button;
    await Permissions.requestCameraPermission(granted, denied, true);
    expect([told.mock.calls.length, outcome()]).toEqual([explanations, calls]);
    // No question may follow when access existed or the explanation was declined. A blocked camera
    // is asked for once, without an explanation.
    expect(device.ask).toHaveBeenCalledTimes(before === 'granted' || calls[1] ? 0 : 1);
  });

  test('of the position leads to the request, and to the settings', async () => {
    press = 'onRightBtnPress';
    await request();
    expect(outcome()).toEqual([1, 0]);
    expect(openSettings).toHaveBeenCalledTimes(1);
    // The shopper is in the settings: the app's icon must not change now.
    expect(Permissions.requestingPermission).toBe(true);
    // This request leaves out the background, so the settings stay at one opening although the
    // stored state is still denied.
    await Permissions.requestLocationPermission(granted, denied);
    expect(openSettings).toHaveBeenCalledTimes(1);
  });

  test('of the position is declined: nothing is requested', async () => {
    press = 'onLeftBtnPress';
    await request();
    expect(outcome()).toEqual([0, 1]);
    expect(device.ask).not.toHaveBeenCalled();
  });

  test('counts as declined when another alert replaces it', async () => {
    // Without the listener nobody presses a button, and the explanation stays open.
    AppEvents.removeEventListener(listener);
    const asking = request();
    // Lets the request check the state and show its explanation first, so that the error alert has
    // something to replace.
    await new Promise(process.nextTick);
    Dialogs.showApiError();
    await asking;
    expect(outcome()).toEqual([0, 1]);
  });
});

test('the position on Android 10 counts as granted only with access in the background', async () => {
  phone('android', 29);
  device.check.mockImplementation(async (name) => (name === 'location' ? 'granted' : 'denied'));
  await Permissions.checkLocationPermission(granted);
  expect(granted).toHaveBeenCalledWith(false);
  // Reading the position needs only the foreground permission, so the same phone gives false above
  // and true here.
  expect(await Permissions.isLocationReadGranted()).toBe(true);
});

test('without the tracking permission the CRM service collects less, and the social network SDK is not started', async () => {
  phone('ios');
  // Only a denied answer is asked again. Blocked ends the question at the first try, so no pause
  // has to pass.
  says('denied', 'blocked');
  vendorRecord.clear();
  await Permissions.requestIDFAPermission();
  expect(vendorRecord.of('crm').map(({ operation, values }) => [operation, ...values])).toEqual([
    ['enableIpCollection', false],
    ['enableLocationCollection', false],
    ['enableCarrierCollection', false],
  ]);
  // The refusal returns before the SDK's two calls.
  expect(vendorRecord.of('socialEvents')).toEqual([]);
});

test('the question about tracking waits until other dialogs are closed, and is repeated if one came in between', async () => {
  jest.useFakeTimers();
  phone('ios');
  says('denied', 'denied');
  const { currentState } = AppState;
  AppState.currentState = 'inactive';
  const listening = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const answer = Permissions.requestPermissionTransparency();
  // Five seconds would be enough for all five tries with their pauses, so the silence shows that
  // the wait comes before the first question.
  await jest.advanceTimersByTimeAsync(5000);
  expect(device.ask).not.toHaveBeenCalled();

  AppState.currentState = 'active';
  // Calls the handler that the code registered last, as the system would when the dialog closes.
  listening.mock.lastCall?.[1]('active');
  await jest.advanceTimersByTimeAsync(0);
  // The first try has already been denied. The new answer is in place before the pause of one
  // second ends, and the second try receives it.
  device.ask.mockResolvedValue('granted');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await answer).toBe('granted');
  expect(device.ask).toHaveBeenCalledTimes(2);
  // The state was assigned directly, so it is put back by hand.
  AppState.currentState = currentState;
  jest.useRealTimers();
});
