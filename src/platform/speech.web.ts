import { DevicePermissions } from './permissions';
import type { SpeechListener, SpeechRecognizer } from './speech';

export type { SpeechListener, SpeechRecognizer } from './speech';

export const DICTATION_IS_OFF = '201/Siri and Dictation are disabled';

/** The part of the browsers' speech recognition API that is used here. */
interface Recognition {
  lang: string;
  maxAlternatives: number;
  onresult: (event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void;
  onerror: (event: { error: string }) => void;
  onnomatch: () => void;
  onend: () => void;
  start(): void;
  abort(): void;
}

const constructorOf = (): (new () => Recognition) | undefined => {
  const names = globalThis as {
    SpeechRecognition?: new () => Recognition;
    webkitSpeechRecognition?: new () => Recognition;
  };
  return names.SpeechRecognition ?? names.webkitSpeechRecognition;
};

let current: SpeechListener | undefined;
let running: Recognition | undefined;

/** Browsers report no volume. */
export const Speech: SpeechRecognizer = {
  checkPermission: async () => (constructorOf() ? DevicePermissions.check('microphone') : 'unavailable'),
  askPermission: () => DevicePermissions.ask('microphone'),
  listen(listener) {
    current = listener;
    return () => {
      if (current !== listener) return;
      current = undefined;
      Speech.cancel();
    };
  },
  start(language) {
    const Constructor = constructorOf();
    if (!Constructor) return;
    Speech.cancel();
    const recognition = new Constructor();
    if (language) recognition.lang = language;
    recognition.maxAlternatives = 5;
    recognition.onresult = ({ results }) => {
      const phrases = Array.from(results[results.length - 1] ?? [], ({ transcript }) => transcript).filter(Boolean);
      if (phrases.length > 0) current?.onResults(phrases);
    };
    recognition.onerror = ({ error }) => {
      // Cancelled by the app itself.
      if (error !== 'aborted') current?.onError(error);
    };
    recognition.onnomatch = () => current?.onError('no match');
    recognition.onend = () => {
      if (running === recognition) running = undefined;
    };
    running = recognition;
    recognition.start();
  },
  isRecognizing: () => running !== undefined,
  cancel: () => running?.abort(),
};
