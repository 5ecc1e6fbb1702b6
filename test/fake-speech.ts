import type { PermissionState } from '@/platform/permissions';
import type { SpeechListener, SpeechRecognizer } from '@/platform/speech';

/** A recogniser that tests control. This file replaces `@/platform/speech` through `jest.mock`. */
export const fakeSpeech = {
  permission: 'granted' as PermissionState,
  /** The answer of the phone's owner when asked. */
  answer: 'granted' as PermissionState,
  isRecognizing: false,
  /** The recogniser's calls, in order. */
  calls: [] as string[],
  listener: undefined as SpeechListener | undefined,
  reset(): void {
    Object.assign(fakeSpeech, { permission: 'granted', answer: 'granted', isRecognizing: false, calls: [] });
  },
};

export const DICTATION_IS_OFF = '201/Siri and Dictation are disabled';

export const Speech: SpeechRecognizer = {
  checkPermission: async () => fakeSpeech.permission,
  async askPermission() {
    fakeSpeech.calls.push('ask');
    fakeSpeech.permission = fakeSpeech.answer;
    return fakeSpeech.permission;
  },
  listen(listener) {
    fakeSpeech.listener = listener;
    return () => {
      if (fakeSpeech.listener === listener) fakeSpeech.listener = undefined;
    };
  },
  start() {
    fakeSpeech.calls.push('start');
    fakeSpeech.isRecognizing = true;
  },
  isRecognizing: () => fakeSpeech.isRecognizing,
  cancel() {
    fakeSpeech.calls.push('cancel');
    fakeSpeech.isRecognizing = false;
  },
};
