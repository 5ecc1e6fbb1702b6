import { DICTATION_IS_OFF, fakeSpeech } from '@test/fake-speech';
import { Platform } from 'react-native';
import { AlertType } from '@/alerts/alert-model';
import { AppEvents } from '@/alerts/app-events';
import { VoiceSession } from './voice-session';

jest.mock('@/platform/speech', () => jest.requireActual('../../../../test/fake-speech'));
jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));
jest.mock('@/analytics/fa-event-log', () => ({ FaEventLog: { sendFAEventLog: jest.fn() } }));

let reports: string[];
let waves: number[];
let session: VoiceSession;
const settle = () => jest.advanceTimersByTimeAsync(0);
const press = async () => {
  session.pressIn();
  await settle();
};
const release = async (hasLeft = false) => {
  session.pressOut(hasLeft);
  await settle();
};

function open(os: 'ios' | 'android') {
  jest.replaceProperty(Platform, 'OS', os);
  session = new VoiceSession(
    () => ({
      onSpeechSearch: ({ speechMode, speechRecognizedText: text }) => reports.push(speechMode + text),
      onWavesChange: (levels) => {
        waves = levels;
      },
    }),
    () => {},
  );
  session.open();
}

beforeEach(() => {
  jest.useFakeTimers();
  fakeSpeech.reset();
  reports = [];
  waves = [];
});
afterEach(() => session.close());

test('the first press only requests the permission, once', async () => {
  fakeSpeech.permission = 'denied';
  open('android');
  session.pressIn();
  session.pressOut();
  await settle();
  expect([reports, fakeSpeech.calls]).toEqual([[], ['ask']]);
  await press();
  expect([reports, fakeSpeech.calls]).toEqual([['0'], ['ask', 'start']]);
});

test('the last words still count after the release; the bar is disabled meanwhile', async () => {
  open('android');
  await press();
  await release();
  expect([reports, fakeSpeech.calls]).toEqual([['0', '2'], ['start']]);
  fakeSpeech.listener?.onResults(['serum', 'syrup']);
  expect(reports).toEqual(['0', '2', '3serum']);
  await press();
  expect(reports).toHaveLength(3);
  await jest.advanceTimersByTimeAsync(2000);
  expect(fakeSpeech.calls).toEqual(['start', 'cancel']);
  await press();
  expect(reports).toEqual(['0', '2', '3serum', '0']);
});

test.each(['android', 'ios'] as const)('moving the finger off the button cancels permanently on %s', async (os) => {
  open(os);
  await press();
  if (os === 'ios') fakeSpeech.listener?.onResults(['early']);
  await release(true);
  expect([reports, fakeSpeech.calls]).toEqual([
    ['0', '2'],
    ['start', 'cancel'],
  ]);
  fakeSpeech.listener?.onResults(['late']);
  await release();
  await jest.advanceTimersByTimeAsync(5000);
  expect(reports).toEqual(['0', '2']);
});

test('on iPhones a phrase is final once it is unchanged for 1.5 seconds', async () => {
  open('ios');
  await press();
  for (const phrase of ['li', 'lip', 'lipstick']) {
    fakeSpeech.listener?.onResults([phrase]);
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(reports).toEqual(['0']);
  await jest.advanceTimersByTimeAsync(500);
  expect(reports).toEqual(['0', '3lipstick']);
});

test.each([
  ['android', [1.75, 10.5]],
  ['ios', [0.5, 10.5]],
] as const)('every second sound level shows on %s', async (os, expected) => {
  open(os);
  await press();
  for (const level of [0.5, 0.5, 3, 3, -2, 9]) fakeSpeech.listener?.onVolume(level);
  expect(waves).toEqual(expected);
  for (let at = 0; at < 130; at++) fakeSpeech.listener?.onVolume(at);
  expect(waves).toHaveLength(60);
  await release();
  fakeSpeech.listener?.onVolume(1);
  expect(waves).toHaveLength(60);
});

test('an error is shown while the bar is held; dictation can be switched on', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue('17.2');
  open('ios');
  const alerts: string[] = [];
  const id = AppEvents.addEventListener(AlertType.POPUP, (alert) => alerts.push(alert.rightBtnTxt));
  fakeSpeech.listener?.onError('no speech');
  await press();
  fakeSpeech.listener?.onError(DICTATION_IS_OFF);
  AppEvents.removeEventListener(id);
  expect([reports, alerts]).toEqual([['0', '4'], ['permission_setting']]);
});

test('a closed page gets no more events', async () => {
  open('ios');
  await press();
  fakeSpeech.listener?.onResults(['lip']);
  session.close();
  await jest.advanceTimersByTimeAsync(5000);
  expect(reports).toEqual(['0']);
  expect(fakeSpeech.listener).toBeUndefined();
});
