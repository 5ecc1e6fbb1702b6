import { act, renderHook } from '@testing-library/react-native';
import { SPEECHMODE, type SpeechMode } from './speech-mode';
import { useVoiceSearch } from './use-voice-search';

const { PRESSIN_RECORD, RESULT_CANCEL, RESULT_ERROR, RESULT_SUCC } = SPEECHMODE;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function speak(...modes: SpeechMode[]) {
  const onPhrase = jest.fn();
  const hook = renderHook(() => useVoiceSearch(onPhrase));
  for (const speechMode of modes) {
    const speechRecognizedText = speechMode === RESULT_SUCC ? 'serum' : '';
    act(() => hook.result.current.handlers.onSpeechSearch?.({ speechMode, speechRecognizedText }));
  }
  return { ...hook, onPhrase };
}

test.each([
  ['before the release', [PRESSIN_RECORD, RESULT_SUCC, RESULT_CANCEL], [['serum']]],
  ['after the release', [PRESSIN_RECORD, RESULT_CANCEL, RESULT_SUCC], [['serum']]],
  ['not understood', [PRESSIN_RECORD, RESULT_ERROR, RESULT_CANCEL], []],
])('a phrase %s', (_, modes, searched) => {
  const { result, onPhrase } = speak(...modes);
  act(() => jest.advanceTimersByTime(1999));
  expect(result.current.overlay.report).toBeDefined();
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.overlay.report).toBeUndefined();
  expect(onPhrase.mock.calls).toEqual(searched);
});

test('no search starts after the page was left', () => {
  const { unmount, onPhrase } = speak(RESULT_SUCC);
  unmount();
  jest.runAllTimers();
  expect(onPhrase).not.toHaveBeenCalled();
});
