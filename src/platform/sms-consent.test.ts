import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { awaitTextMessage } from './sms-consent';

// The package's code for Android, which tests of iPhones would not load.
jest.mock('@eabdullazyanov/react-native-sms-user-consent', () => {
  jest.requireActual('react-native').NativeModules.ReactNativeSmsUserConsent = {
    startNativeSmsListener: jest.fn(async () => null),
    stopNativeSmsListener: jest.fn(async () => null),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  };
  return jest.requireActual('@eabdullazyanov/react-native-sms-user-consent/src/index.android');
});

const { ReactNativeSmsUserConsent: native } = NativeModules;
const arrive = (sms: string) => DeviceEventEmitter.emit('AKV_SMS_RETRIEVED', { sms });
const stops = () => native.stopNativeSmsListener.mock.calls.length;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => jest.useRealTimers());

test('one message is read, and the phone asks about no further ones', () => {
  const onText = jest.fn();
  const stop = awaitTextMessage(onText);
  expect(native.startNativeSmsListener).toHaveBeenCalledTimes(1);
  arrive('Your code is 123456');
  arrive('Another');
  expect([onText.mock.calls, stops()]).toEqual([[['Your code is 123456']], 0]);
  jest.advanceTimersByTime(500);
  stop();
  expect(stops()).toBe(1);
});

test('a page that closes first stops waiting', () => {
  const onText = jest.fn();
  awaitTextMessage(onText)();
  arrive('Too late');
  expect([onText.mock.calls, stops()]).toEqual([[], 1]);
});
