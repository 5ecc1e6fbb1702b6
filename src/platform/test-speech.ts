import type { PermissionState } from './permissions';
import type { SpeechListener, SpeechRecognizer } from './speech';

/**
 * A recogniser that tests drive. Put it in the place of the device's own:
 * `jest.mock('@/platform/speech', () => jest.requireActual('@/platform/test-speech'))`.
 */
export const testSpeech = {
  permission: 'granted' as PermissionState,
  /** What the owner answers when asked. */
  answer: 'granted' as PermissionState,
  isRecognizing: false,
  /** What the recogniser was told to do, in order. */
  calls: [] as string[],
  listener: undefined as SpeechListener | undefined,
  reset(): void {
    Object.assign(testSpeech, { permission: 'granted', answer: 'granted', isRecognizing: false, calls: [] });
  },
};

export const DICTATION_IS_OFF = '201/Siri and Dictation are disabled';

export const Speech: SpeechRecognizer = {
  checkPermission: async () => testSpeech.permission,
  async askPermission() {
    testSpeech.calls.push('ask');
    testSpeech.permission = testSpeech.answer;
    return testSpeech.permission;
  },
  listen(listener) {
    testSpeech.listener = listener;
    return () => {
      if (testSpeech.listener === listener) testSpeech.listener = undefined;
    };
  },
  start() {
    testSpeech.calls.push('start');
    testSpeech.isRecognizing = true;
  },
  isRecognizing: () => testSpeech.isRecognizing,
  cancel() {
    testSpeech.calls.push('cancel');
    testSpeech.isRecognizing = false;
  },
};
